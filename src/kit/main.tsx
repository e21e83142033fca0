document.getElementById('root')?.append('The kit is empty yet');

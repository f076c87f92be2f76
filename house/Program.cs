Console.WriteLine("The house is not open yet.");

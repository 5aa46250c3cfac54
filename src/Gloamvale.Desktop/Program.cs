Console.WriteLine("Gloamvale");

namespace MapGenerator;

public readonly record struct Size(int Width, int Height);

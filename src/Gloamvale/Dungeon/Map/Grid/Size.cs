namespace InGame;

public readonly record struct Size(float Width, float Height);

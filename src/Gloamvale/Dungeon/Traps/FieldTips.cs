namespace InGame;

/// <summary>A place on the floor that explains something to who steps on it.</summary>
public sealed partial class FieldTips;

namespace InGame;

/// <summary>An item that lies on the floor.</summary>
public sealed partial class FieldItemContentModel;

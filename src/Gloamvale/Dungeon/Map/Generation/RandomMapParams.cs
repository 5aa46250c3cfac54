namespace MapGenerator;

/// <param name="Scale">Columns and rows of the floor.</param>
/// <param name="NumberOfRooms">How many rooms are wanted, at least 1.</param>
/// <param name="DiggingRate">How many extra connections are tried.</param>
public sealed record RandomMapParams(Size Scale, int NumberOfRooms, int DiggingRate);

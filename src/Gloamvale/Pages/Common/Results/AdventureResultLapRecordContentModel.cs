namespace Pelvane.Gloamvale;

/// <summary>The time of a floor.</summary>
/// <param name="FloorNumber">The floor.</param>
/// <param name="RecordTime">How long it took.</param>
/// <param name="Index">The place in its column, every second one of which is shaded.</param>
/// <param name="LapTimeColor">Red for the floor on which the run ended.</param>
public sealed record AdventureResultLapRecordContentModel(int FloorNumber, TimeSpan RecordTime, int Index, Color LapTimeColor);

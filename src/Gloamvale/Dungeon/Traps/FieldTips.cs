namespace InGame;

/// <summary>A place on the floor that explains something to who steps on it.</summary>
public sealed class FieldTips(TipsMaster tipsMaster, Loc loc)
{
    public TipsMaster TipsMaster { get; } = tipsMaster;

    public Loc Loc { get; set; } = loc;

    public TipsInterruptionData ToInterruptionData() => new(TipsMaster.Id, Loc.ToInterruptionData());
}

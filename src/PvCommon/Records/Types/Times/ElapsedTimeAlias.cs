namespace GeneratedCommon.CommonTypes;

/// <summary>An elapsed time as a record stores it.</summary>
[Alias<TimeSpan>, Fast]
public partial struct ElapsedTimeAlias
{
    public override readonly string ToString() => Value.ToString();
}

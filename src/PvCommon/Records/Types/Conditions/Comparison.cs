namespace GeneratedCommon.CommonTypes;

/// <summary>How a tested value has to stand to a threshold: one bit for each relation that passes.</summary>
[Fast]
public enum Comparison
{
    Equal = 1,
    Less = 2,
    LessOrEqual = Less | Equal,
    Greater = 4,
    GreaterOrEqual = Greater | Equal,
    NotEqual = Less | Greater,
}

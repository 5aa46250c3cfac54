namespace GeneratedCommon.CommonTypes;

/// <summary>Whole hundredths. The arithmetic wraps around; times an int it gives a larger percentage, times a float a share of that.</summary>
public interface IWholePercentage<TSelf>
    where TSelf : IWholePercentage<TSelf>
{
    int Percent { get; }

    static abstract TSelf FromPercent(int percent);
}

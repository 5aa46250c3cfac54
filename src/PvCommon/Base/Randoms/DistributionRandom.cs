namespace PvCommon.Randoms;

/// <summary>Reshapes the draws of a uniform generator; its whole numbers are truncated real ones.</summary>
public abstract class DistributionRandom(RandomBase uniform) : RandomBase
{
    protected RandomBase Uniform { get; } = uniform;

    public abstract override double NextDouble();

    public override uint NextUInt()
    {
        var number = NextDouble();
        return number < 0 ? (uint)(int)number : (uint)number;
    }
}

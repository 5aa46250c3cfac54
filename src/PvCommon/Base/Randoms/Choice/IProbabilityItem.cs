namespace PvCommon;

public interface IProbabilityItem
{
    /// <summary>The weight; the weights of a table need not add up to 1.</summary>
    double Probability { get; }
}

namespace PvCommon;

public interface IProbabilityItem
{
    /// <summary>The weight; the weights of a table need not add up to 1.</summary>
    double Probability { get; }
}

public interface IProbabilityItem<out T> : IProbabilityItem
{
    T Item { get; }
}

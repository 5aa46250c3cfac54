/*
 * Joins an item to its weight; covariance lets derived reference items serve as base ones.
 */
namespace PvCommon;

public interface IProbabilityItem<out T> : IProbabilityItem
{
    T Item { get; }
}

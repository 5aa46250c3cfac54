/*
 * Asks the functions in array order and stops at the first result other than zero, so later ones
 * only break ties. The other constructors turn key getters into such functions.
 */
namespace PvCommon;

/// <summary>Orders by the first function that tells the items apart.</summary>
public sealed class SequentialDelegateComparer<T>(Func<T?, T?, int>[] comparers) : IComparer<T>
{
    public SequentialDelegateComparer(Func<T?, IComparable>[] getOrderFunctions)
        : this(Array.ConvertAll(getOrderFunctions, get => new Func<T?, T?, int>((x, y) => get(x).CompareTo(get(y)))))
    {
    }

    /// <summary>
    /// A function returning int can't be passed as one returning IComparable, so it needs its own
    /// constructor. CompareTo can't overflow as a subtraction could.
    /// </summary>
    public SequentialDelegateComparer(Func<T?, int>[] getOrderFunctions)
        : this(Array.ConvertAll(getOrderFunctions, get => new Func<T?, T?, int>((x, y) => get(x).CompareTo(get(y)))))
    {
    }

    public int Compare(T? x, T? y)
    {
        foreach (var comparer in comparers)
        {
            if (comparer(x, y) is not 0 and var order)
            {
                return order;
            }
        }

        return 0;
    }
}

/*
 * Counts up by one per call until it is reset to zero.
 */
namespace PvCommon.Numerics;

public class Counter
{
    public int Count { get; private set; }

    public void CountUp() => Count++;

    public void Reset() => Count = 0;
}

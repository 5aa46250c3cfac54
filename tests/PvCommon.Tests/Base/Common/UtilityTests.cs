using PvCommon.Common;

namespace PvCommon.Tests.Base.Common;

public class UtilityTests
{
    [Flags]
    private enum Sides : byte
    {
        None = 0,
        Left = 1,
        Right = 4,
        Both = 5,
        Last = 128,
    }

    [Theory]
    [InlineData((byte)5, (byte)4, true)]
    [InlineData((byte)4, (byte)5, true)]
    [InlineData((byte)5, (byte)128, false)]
    [InlineData((byte)5, (byte)0, false)]
    public void FlagsAreComparedBitByBit(byte x, byte y, bool expected) =>
        Assert.Equal(expected, ((Sides)x).HasBitFlag((Sides)y));

    [Fact]
    public void TheFirstDifferenceDecidesTheOrder()
    {
        var idCalls = 0;
        var comparer = new SequentialDelegateComparer<(int Level, int Id)>([x => x.Level, x =>
        {
            idCalls++;
            return x.Id;
        }]);

        Assert.Equal(-1, comparer.Compare((1, 9), (2, 1)));
        Assert.Equal(0, idCalls);
        Assert.Equal(1, comparer.Compare((1, 9), (1, 1)));
        Assert.Equal(0, comparer.Compare((1, 9), (1, 9)));

        Assert.Equal(["b", "a"], new[] { "a", "b" }.Order(new DelegateComparer<string>((x, y) => string.CompareOrdinal(y, x))));
    }

    [Fact]
    public void TheNewestCallerTakesTheBlockOver()
    {
        var block = new CooperativeExclusiveBlock();
        var (first, firstHandle) = block.Enter(default);
        var (second, _) = block.Enter(default);
        Assert.True(first.IsCancellationRequested);
        Assert.False(second.IsCancellationRequested);

        // Leaving late must not free the block of its new holder.
        firstHandle.Dispose();
        block.Enter(default).Handle.Dispose();
        Assert.True(second.IsCancellationRequested);
        block.Enter(default);
    }

    [Fact]
    public void ReferencesToNothingAreRecognised()
    {
        var value = 1;
        Assert.True(UnsafeHelper.IsNull(ref UnsafeHelper.NullRef<int>()));
        Assert.False(UnsafeHelper.IsNull(ref value));
    }
}

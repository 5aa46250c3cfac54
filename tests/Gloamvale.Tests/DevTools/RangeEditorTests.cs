/*
 * Checks that a stepped number is clamped and reported each time: 995 + 10 stops at 999, the next
 * step reports 999 again, then 998.
 */
using Pelvane.Gloamvale.Development;

namespace Gloamvale.Tests.DevTools;

public sealed class RangeEditorTests
{
    [Fact]
    public void ANumberStaysWithinItsBoundsAndTellsEveryStep()
    {
        var heard = new List<int>();
        var model = new DebugRangeEditorContentModel(new RangedValue("", 995, -999, 999, heard.Add));
        model.UpdateValue(10);
        model.UpdateValue(10);
        model.UpdateValue(-1);
        Assert.Equal([999, 999, 998], heard);
    }
}

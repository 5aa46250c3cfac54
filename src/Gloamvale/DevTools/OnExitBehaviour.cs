using System.Collections;
using GeneratedCommon.Diagnostics;
using Quarn;

namespace Pelvane.Gloamvale.Development;

/// <summary>Put it into an emptied world: it logs the counted objects that something still holds.</summary>
public sealed class OnExitBehaviour : QuarnBehaviour
{
    /// <summary>Kept alive, so that the report shows what the game's model holds on to.</summary>
    public static GameModel? Model { get; set; }

    protected override void Start() => StartRoutine(Report());

    private static IEnumerator Report()
    {
        yield return new WaitForSeconds(1);
        GC.Collect();
        GC.WaitForPendingFinalizers();
        GC.Collect();
        Log.Info(string.Join('\n', ["leaky objects:", .. ObjectCounter.GetObjects().Select(static open => $"{open.Type.Name}: {open.Count}")]));
    }
}

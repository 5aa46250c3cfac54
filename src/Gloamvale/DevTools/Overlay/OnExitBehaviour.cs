using System.Collections;
using GeneratedCommon.Diagnostics;
using PvCommon;

namespace Pelvane.Gloamvale.Development;

/// <summary>Logs the counted objects that something still holds in an emptied world, and ends the program.</summary>
public sealed class OnExitBehaviour : QuarnBehaviour
{
    /// <summary>Kept alive, so that the report shows what the game's model holds on to.</summary>
    public static GameModel? Model { get; set; }

    /// <summary>Takes the place of everything in the world.</summary>
    public static void Load(GameModel model)
    {
        Model = model;
        foreach (var root in World.Current.Roots.Where(static root => !root.IsPersistent).ToArray())
        {
            root.Destroy();
        }

        new QuarnObject("OnExitScene").AddComponent(new OnExitBehaviour());
    }

    protected override void Start() => StartRoutine(Report());

    private static IEnumerator Report()
    {
        yield return new WaitForSeconds(1);
        GC.Collect();
        GC.WaitForPendingFinalizers();
        GC.Collect();
        ConditionalDebug.Log(string.Join('\n', ["leaky objects:", .. ObjectCounter.GetObjects().Select(static open => $"{open.Type.Name}: {open.Count}")]));
        World.Current.Quit();
    }
}

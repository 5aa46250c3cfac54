namespace Pelvane.Gloamvale;

/// <summary>Notes what the player has done. It goes into the log on this computer and nowhere else.</summary>
public static class Analytics
{
    public static void CustomEvent(string name) => Log.Info($"Event: {name}");
}

namespace Quarn.Desktop;

/// <summary>Runs a frame loop in a window until the player closes it.</summary>
public static class DesktopProgram
{
    /// <param name="title">What the window is called.</param>
    /// <param name="open">Builds the first scene, with window, fonts, input and sound in place.</param>
    public static void Run(string title, Action<FrameLoop> open)
    {
        using var window = new DesktopWindow(title, open);
        window.Run();
    }
}

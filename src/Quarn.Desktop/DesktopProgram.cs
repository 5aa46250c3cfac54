namespace Quarn.Desktop;

/// <summary>Runs a frame loop in a window until the player closes it.</summary>
public static class DesktopProgram
{
    /// <param name="title">What the window is called.</param>
    /// <param name="icon">Stands for the program in title bars and lists of windows.</param>
    /// <param name="open">Builds the first scene, with window, fonts, input and sound in place.</param>
    public static void Run(string title, PictureFile? icon, Action<FrameLoop> open)
    {
        using var window = new DesktopWindow(title, icon, open);
        window.Run();
    }
}

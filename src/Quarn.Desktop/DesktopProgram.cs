using Microsoft.Xna.Framework.Graphics;

namespace Quarn.Desktop;

/// <summary>Runs a frame loop in a window until the player closes it.</summary>
public static class DesktopProgram
{
    /// <param name="title">What the window is called.</param>
    /// <param name="icon">Stands for the program in title bars and lists of windows.</param>
    /// <param name="open">Builds the first scene, with window, fonts, input and sound in place.</param>
    /// <exception cref="PlatformNotSupportedException">The machine has no screen, or can't draw. The message tells players what to do.</exception>
    public static void Run(string title, PictureFile? icon, Action<FrameLoop> open)
    {
        NativeHeap.ReturnLargeBlocks();
        Sdl.AnnounceScaling();
        using var window = new DesktopWindow(title, icon, open);
        try
        {
            window.Run();
        }
        catch (NoSuitableGraphicsDeviceException exception)
        {
            throw new PlatformNotSupportedException("The game needs OpenGL, which this screen's driver doesn't offer: install or update the graphics driver.", exception);
        }
        catch (Exception)
        {
            // If nobody catches it, the program ends before the window is disposed.
            window.EndScene();
            throw;
        }
    }

    /// <summary>Says why the program can't go on: in the terminal, or in a message box where the program was started without one.</summary>
    public static void Refuse(string title, string reason)
    {
        Console.Error.WriteLine(reason);
        if (Console.IsErrorRedirected)
        {
            Sdl.ShowError(title, reason);
        }
    }
}

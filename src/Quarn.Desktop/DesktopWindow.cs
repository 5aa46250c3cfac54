using System.Runtime.InteropServices;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Quarn.Desktop;

internal sealed class DesktopWindow : Game
{
    private readonly GraphicsDeviceManager _graphics;
    private readonly Action<FrameLoop> _open;
    private readonly DrawList _list = new();
    private readonly List<PosixSignalRegistration> _signals = [];
    private FrameLoop _loop = null!;
    private DrawDevice _drawing = null!;
    private DesktopInput _input = null!;
    private SoundOutput _sound = null!;
    private volatile bool _isAskedToEnd;

    public DesktopWindow(string title, Action<FrameLoop> open)
    {
        RequireDisplay();
        Platform.ProductName = title;
        _open = open;
        _graphics = new GraphicsDeviceManager(this)
        {
            GraphicsProfile = GraphicsProfile.HiDef,
            PreferredDepthStencilFormat = DepthFormat.None,
            SynchronizeWithVerticalRetrace = true,
        };

        // The frame loop keeps the steps itself.
        IsFixedTimeStep = false;
        IsMouseVisible = true;
        Window.Title = title;
        Window.AllowUserResizing = true;
    }

    protected override void Initialize()
    {
        FitToScreen();
        base.Initialize();
        _drawing = new DrawDevice(GraphicsDevice);
        _input = new DesktopInput(Window);
        _sound = new SoundOutput();
        Sound.Device = _sound.Mixer;
        Fonts.Source = new GlyphAtlas();
        Platform.Clipboard = new SystemClipboard();
        if (Platform.Locale.Language is "")
        {
            Platform.Locale = Sdl.GetLocale();
        }

        foreach (var signal in new[] { PosixSignal.SIGINT, PosixSignal.SIGTERM, PosixSignal.SIGHUP })
        {
            _signals.Add(PosixSignalRegistration.Create(signal, EndInOrder));
        }

        MeasureScreen();
        _loop = new FrameLoop { InputSource = _input };
        _open(_loop);
    }

    protected override void Update(GameTime gameTime)
    {
        if (_isAskedToEnd || _loop.World.IsQuitting)
        {
            Exit();
            return;
        }

        MeasureScreen();
        var isMinimized = Sdl.IsMinimized(Window.Handle);
        _loop.World.SetPaused(isMinimized);
        _sound.Mixer.IsPaused = isMinimized;
        if (isMinimized)
        {
            _loop.RunPosted();
        }
        else
        {
            _loop.Advance(gameTime.ElapsedGameTime);
        }
    }

    protected override void Draw(GameTime gameTime)
    {
        _loop.Draw(_list);
        _drawing.Draw(_list, Palette.Ink);
    }

    protected override void OnExiting(object sender, ExitingEventArgs args)
    {
        _loop.World.Close();
        base.OnExiting(sender, args);
    }

    protected override void Dispose(bool disposing)
    {
        if (disposing)
        {
            Sound.Device = new SilentDevice();
            Fonts.Source = new PlainGlyphSource();
            Platform.Clipboard = new Clipboard();
            _signals.ForEach(signal => signal.Dispose());
            _sound?.Dispose();
            _input?.Dispose();
            _drawing?.Dispose();
        }

        base.Dispose(disposing);
    }

    /// <summary>Without a display, the window library would open a window that nobody can see.</summary>
    private static void RequireDisplay()
    {
        string[] signs = ["DISPLAY", "WAYLAND_DISPLAY", "SDL_VIDEODRIVER"];
        if (OperatingSystem.IsLinux() && signs.All(sign => string.IsNullOrEmpty(Environment.GetEnvironmentVariable(sign))))
        {
            throw new InvalidOperationException("There is no display. ./play and ./test bring a virtual one.");
        }
    }

    private void EndInOrder(PosixSignalContext context)
    {
        context.Cancel = true;
        _isAskedToEnd = true;
    }

    /// <summary>Opens as large as the screen comfortably holds, up to the reference size.</summary>
    private void FitToScreen()
    {
        var screen = GraphicsAdapter.DefaultAdapter.CurrentDisplayMode;
        var scale = MathF.Min(1, MathF.Min(screen.Width / Screen.ReferenceSize.X, screen.Height / Screen.ReferenceSize.Y));
        _graphics.PreferredBackBufferWidth = (int)(Screen.ReferenceSize.X * scale);
        _graphics.PreferredBackBufferHeight = (int)(Screen.ReferenceSize.Y * scale);
        _graphics.ApplyChanges();
    }

    private void MeasureScreen()
    {
        var shown = GraphicsDevice.PresentationParameters;
        Screen.Size = new(shown.BackBufferWidth, shown.BackBufferHeight);
    }
}

using System.Runtime.InteropServices;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using SkiaSharp;

namespace Quarn.Desktop;

internal sealed class DesktopWindow : Game
{
    /// <summary>How much of the screen's height the window takes at first.</summary>
    private const float FirstHeight = 0.9f;

    private static readonly TimeSpan SightCheckInterval = TimeSpan.FromMilliseconds(50);

    private readonly GraphicsDeviceManager _graphics;
    private readonly PictureFile? _icon;
    private readonly Action<FrameLoop> _open;
    private readonly DrawList _list = new();
    private readonly List<PosixSignalRegistration> _signals = [];
    private FrameLoop _loop = null!;
    private DrawDevice _drawing = null!;
    private DesktopInput _input = null!;
    private SoundOutput _sound = null!;
    private TimeSpan _nextSightCheck;
    private int _undrawnSteps;
    private bool _isOutOfSight;
    private Point _windowSize;
    private volatile bool _isAskedToEnd;

    public DesktopWindow(string title, PictureFile? icon, Action<FrameLoop> open)
    {
        RequireDisplay();
        Platform.ProductName = title;
        _icon = icon;
        _open = open;
        _graphics = new GraphicsDeviceManager(this)
        {
            GraphicsProfile = GraphicsProfile.HiDef,
            HardwareModeSwitch = false,
            PreferredDepthStencilFormat = DepthFormat.Depth24Stencil8,
            SynchronizeWithVerticalRetrace = true,
        };

        // The frame loop makes its fixed steps itself.
        IsFixedTimeStep = false;
        IsMouseVisible = true;
        Window.Title = title;
        Window.AllowUserResizing = true;
    }

    /// <summary>Tells the scene that the program ends, so that it can save what it has to.</summary>
    public void EndScene() => _loop?.World.Close();

    protected override void Initialize()
    {
        FitToScreen();
        base.Initialize();

        // Some drivers learn a window's new size only from its first picture. This one is empty, and the window still hidden.
        GraphicsDevice.Present();
        SetIcon();
        _drawing = new DrawDevice(GraphicsDevice);
        _input = new DesktopInput(Window);
        _sound = new SoundOutput();
        Sound.Device = _sound.Mixer;
        var fonts = new GlyphAtlas();
        Fonts.Source = fonts;
        PictureFile.Measure = PictureUpload.Measure;
        Platform.Clipboard = new SystemClipboard();
        if (Platform.Locale.Language is "")
        {
            Platform.Locale = Sdl.GetLocale();
        }

        if (!fonts.HasIdeographs)
        {
            // Without such a font, Japanese and Chinese texts are rows of boxes. English can always be read.
            Platform.Locale = Platform.Locale with { Language = "en" };
        }

        foreach (var signal in new[] { PosixSignal.SIGINT, PosixSignal.SIGTERM, PosixSignal.SIGHUP })
        {
            _signals.Add(PosixSignalRegistration.Create(signal, EndInOrder));
        }

        MeasureScreen();
        Screen.ResolutionRequested += Resize;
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

        if (_input.TakeFullScreenRequest())
        {
            SwitchFullScreen();
        }

        MeasureScreen();
        if (gameTime.TotalGameTime >= _nextSightCheck)
        {
            _isOutOfSight = Sdl.IsOutOfSight(Window.Handle);
            _nextSightCheck = gameTime.TotalGameTime + SightCheckInterval;
        }

        _loop.World.SetPaused(_isOutOfSight);
        _sound.Mixer.IsPaused = _isOutOfSight;
        if (_isOutOfSight)
        {
            _loop.RunPosted();
        }
        else if (Screen.IsPictureDue(_undrawnSteps += _loop.Advance(gameTime.ElapsedGameTime)))
        {
            _undrawnSteps = 0;
            return;
        }

        // Nothing has changed, so nothing is drawn. The pause spares the processor where the screen doesn't limit the pace.
        SuppressDraw();
        Thread.Sleep(_isOutOfSight ? SightCheckInterval : TimeSpan.FromMilliseconds(1));
    }

    protected override void Draw(GameTime gameTime)
    {
        IsMouseVisible = !_loop.World.Events.IsMouseResting;
        _loop.Draw(_list);
        _drawing.Draw(_list, Color.Black);
    }

    protected override void Dispose(bool disposing)
    {
        if (disposing)
        {
            EndScene();
            Screen.ResolutionRequested -= Resize;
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
        if (Sdl.IsUnseen && string.IsNullOrEmpty(Environment.GetEnvironmentVariable("SDL_VIDEODRIVER")))
        {
            throw new PlatformNotSupportedException("The game finds no screen. Start it from a desktop. If you have its source, ./play brings a virtual screen.");
        }
    }

    private void EndInOrder(PosixSignalContext context)
    {
        context.Cancel = true;
        _isAskedToEnd = true;
    }

    private void SwitchFullScreen()
    {
        if (_graphics.IsFullScreen)
        {
            (_graphics.PreferredBackBufferWidth, _graphics.PreferredBackBufferHeight) = _windowSize;
        }
        else
        {
            _windowSize = Window.ClientBounds.Size;
        }

        _graphics.ToggleFullScreen();
    }

    private void SetIcon()
    {
        try
        {
            if (_icon is not null)
            {
                using var picture = PictureUpload.Decode(_icon, SKAlphaType.Unpremul);
                Sdl.SetIcon(Window.Handle, picture);
            }
        }
        catch (Exception exception)
        {
            Log.Error($"The window's icon '{_icon!.Name}' can't be shown: {exception.Message}");
        }
    }

    /// <summary>Opens the window as large as its screen comfortably holds.</summary>
    private void FitToScreen()
    {
        var free = Sdl.GetFreeSize(Window.Handle);
        var scale = MathF.Min(free.X / Screen.ReferenceSize.X, free.Y * FirstHeight / Screen.ReferenceSize.Y);
        Resize((int)(Screen.ReferenceSize.X * scale), (int)(Screen.ReferenceSize.Y * scale));
        Sdl.SetMinimumSize(Window.Handle, (int)(Screen.ReferenceSize.X / 4), (int)(Screen.ReferenceSize.Y / 4));
    }

    private void Resize(int width, int height)
    {
        (_graphics.PreferredBackBufferWidth, _graphics.PreferredBackBufferHeight, _graphics.IsFullScreen) = (width, height, false);
        _graphics.ApplyChanges();
    }

    private void MeasureScreen()
    {
        var shown = GraphicsDevice.PresentationParameters;
        Screen.Size = new(shown.BackBufferWidth, shown.BackBufferHeight);
    }
}

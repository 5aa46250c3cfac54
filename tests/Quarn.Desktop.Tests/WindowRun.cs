using System.Collections;
using System.Numerics;
using Microsoft.Xna.Framework.Graphics;
using SkiaSharp;
using DeviceColor = Microsoft.Xna.Framework.Color;

namespace Quarn.Desktop.Tests;

/// <summary>Plays a short scene in a window and notes what happens. A process can open only one window, so its tests share it.</summary>
public sealed class WindowRun
{
    /// <summary>Keys by their place and by what a layout makes of them.</summary>
    public static readonly (int Place, int Symbol, Key Key)[] KeyCases =
    [
        (5, 'и', Key.B),
        (20, 'a', Key.A),
        (30, '&', Key.Digit1),
        (40, '\r', Key.Enter),
        (79, 0, Key.Right),
        (98, 0, Key.Pad0),
        (228, 0, Key.Control),
    ];

    /// <summary>
    /// What a keyboard sends while the game stands still for a moment, which key is still held then, and whether the full screen was
    /// asked for. Places go up where they are negative.
    /// </summary>
    public static readonly (int[] Places, Key? Held, bool AsksFullScreen)[] RollCases =
    [
        ([LeftShift, RightShift, -LeftShift], Key.Shift, false),
        ([RightArrow, .. Enumerable.Repeat(RightArrow, 30), -RightArrow, Space], Key.Space, false),
        ([F11, -F11], null, true),
        ([Alt, Enter, -Alt, Enter], null, true),
        ([Enter, Alt, -Enter], Key.Alt, false), // on the way to another window
    ];

    private const int Enter = 40;
    private const int Space = 44;
    private const int F11 = 68;
    private const int RightArrow = 79;
    private const int LeftShift = 225;
    private const int Alt = 226;
    private const int RightShift = 229;

    private PictureWall _wall = null!;

    public WindowRun()
    {
        Exception? failure = null;
        DesktopWindow window = null!;
        using (window = new DesktopWindow("Test", null, loop =>
        {
            _wall = new QuarnObject("wall").AddComponent(new PictureWall(LifeEvents));
            Input.GamepadAttached += _ => GamepadEvents.Add("attached");
            Input.GamepadDetached += _ => GamepadEvents.Add("detached");
            loop.World.Routines.Start(Play(loop, window), finished: played => (failure, _wall.IsTooMuch) = (played.Error, true));
        }))
        {
            Assert.Throws<ArgumentOutOfRangeException>(window.Run);
        }

        Assert.Null(failure);
    }

    /// <summary>The colour in the middle of each picture.</summary>
    public Dictionary<string, Vector3> Shown { get; } = [];

    /// <summary>The pixels of a picture, and those that the graphics card got of it piece by piece.</summary>
    public (byte[] Sent, byte[] Received) Picture { get; private set; }

    public List<string> GamepadEvents { get; } = [];

    /// <summary>What the mouse holds down, before and after the player turns to another program.</summary>
    public List<PointerButtons> MouseButtons { get; } = [];

    /// <summary>For each layout's key, what the game hears.</summary>
    public List<Key?> Keys { get; } = [];

    /// <summary>What came of each roll, three frames later.</summary>
    public List<(Key? Held, bool AsksFullScreen)> Rolls { get; } = [];

    /// <summary>Whether the system's input method takes the letters: before, while and after the player writes into a field.</summary>
    public List<bool> InputMethod { get; } = [];

    public string? Written { get; private set; }

    public List<string> LifeEvents { get; } = [];

    public int? FramesOutOfSight { get; private set; }

    private IEnumerator Play(FrameLoop loop, DesktopWindow window)
    {
        var gamepad = VirtualGamepad.Attach();
        yield return new WaitForSeconds(0.3f);
        gamepad.Press(0);
        yield return new WaitForSeconds(0.3f);
        if (Input.IsDown(GamepadButtons.South))
        {
            GamepadEvents.Add("pressed");
        }

        VirtualGamepad.Tap(1);
        yield return null;
        if (Input.WasPressed(GamepadButtons.East))
        {
            GamepadEvents.Add("tapped");
        }

        WindowLibrary.Send(Sdl.Event.MouseButtonDown, 16, [1]);
        yield return null;
        MouseButtons.Add(Input.Pointers[0].Buttons);

        var absence = new QuarnObject("absence").AddComponent(new Absence(LookAway(loop, window)));
        while (!absence.IsOver)
        {
            yield return null;
        }

        yield return PressKeys();
        yield return RollKeys((DesktopInput)loop.InputSource!);
        yield return WriteText();

        gamepad.Detach();
        yield return new WaitForSeconds(0.3f);
        GamepadEvents.Add("still running");
        ReadPictures(loop, window);
        SendPicture(window.GraphicsDevice);
    }

    private IEnumerator PressKeys()
    {
        foreach (var (place, symbol, _) in KeyCases)
        {
            VirtualKeyboard.Send(isDown: true, place, symbol);
            yield return new WaitForSeconds(0.05f);
            Keys.Add(FindHeldKey());
            VirtualKeyboard.Send(isDown: false, place, symbol);
            yield return new WaitForSeconds(0.05f);
        }
    }

    private IEnumerator RollKeys(DesktopInput devices)
    {
        foreach (var (places, _, _) in RollCases)
        {
            var down = new HashSet<int>();
            foreach (var place in places)
            {
                VirtualKeyboard.Send(place > 0, Math.Abs(place), 0, isRepeated: place > 0 && !down.Add(place));
                down.Remove(-place);
            }

            var asksFullScreen = devices.TakeFullScreenRequest();
            yield return new WaitForSeconds(0.05f);
            Rolls.Add((FindHeldKey(), asksFullScreen));
            foreach (var place in down)
            {
                VirtualKeyboard.Send(isDown: false, place, 0);
            }

            yield return new WaitForSeconds(0.05f);
        }
    }

    private IEnumerator WriteText()
    {
        const int LeftArrow = 80;
        var canvas = Canvas.Create("page").Object;
        var text = canvas.AddChild("text", RectTransform.Fill(), new Text());
        var field = canvas.AddChild("field", RectTransform.Fill(), new InputField { Display = text }).Object;
        yield return null;
        InputMethod.Add(WindowLibrary.IsWriting());

        World.Current.Events.Selected = field;
        field.GetComponent<InputField>()!.OnSubmit();
        yield return new WaitForSeconds(0.1f);
        InputMethod.Add(WindowLibrary.IsWriting());
        VirtualKeyboard.Write("b");
        VirtualKeyboard.Send(isDown: true, LeftArrow, 0);
        VirtualKeyboard.Write("文");
        yield return new WaitForSeconds(0.1f);
        Written = text.Content;

        World.Current.Events.Selected = null;
        yield return new WaitForSeconds(0.1f);
        InputMethod.Add(WindowLibrary.IsWriting());
        canvas.Destroy();
    }

    /// <summary>The only key that is down, if it is the only one.</summary>
    private static Key? FindHeldKey() => Enum.GetValues<Key>().Where(Input.IsDown).ToArray() is [var key] ? key : null;

    /// <summary>The player turns to another program.</summary>
    private IEnumerator LookAway(FrameLoop loop, DesktopWindow window)
    {
        // A new window is out of sight for its first moment, too.
        LifeEvents.Clear();
        WindowLibrary.HideWindow(window.Window.Handle);
        for (var i = 0; i < 100 && LifeEvents is []; i++)
        {
            yield return null;
        }

        var frame = Time.FrameCount;
        for (var i = 0; i < 4; i++)
        {
            yield return null;
        }

        FramesOutOfSight = Time.FrameCount - frame;

        var devices = new InputSnapshot();
        loop.InputSource!.Read(devices);
        MouseButtons.Add(devices.Pointers[0].Buttons);
        GamepadEvents.Add(devices.Gamepads is [{ Buttons: GamepadButtons.None }] ? "resting" : "disturbing");
        WindowLibrary.ShowWindow(window.Window.Handle);
    }

    private void SendPicture(GraphicsDevice device)
    {
        using var picture = new SKBitmap(new SKImageInfo(50, 40, SKColorType.Rgba8888, SKAlphaType.Premul));
        for (var i = 0; i < 50 * 40; i++)
        {
            picture.SetPixel(i % 50, i / 50, new SKColor((byte)(i % 50 * 5), (byte)(i / 50 * 6), 80));
        }

        var file = picture.Encode(SKEncodedImageFormat.Png, 100).ToArray();
        var upload = new PictureUpload(PictureFile.Open("picture", file, () => file));
        Texture2D? copy = null;
        while (copy is null)
        {
            var bytes = 999;
            copy = upload.Continue(device, ref bytes);
        }

        var received = new byte[picture.ByteCount];
        copy.GetData(received);
        Picture = (picture.Bytes, received);
    }

    private void ReadPictures(FrameLoop loop, DesktopWindow window)
    {
        // What the window has shown already can't be read on every system, so the same frame is drawn once more.
        var list = new DrawList();
        loop.Draw(list);
        using var drawing = new DrawDevice(window.GraphicsDevice);
        drawing.Draw(list, Color.Black);

        var (width, height) = ((int)Screen.Size.X, (int)Screen.Size.Y);
        var pixels = new DeviceColor[width * height];
        window.GraphicsDevice.GetBackBufferData(pixels);
        for (var i = 0; i < PictureWall.Pictures.Length; i++)
        {
            var place = Screen.Viewport.Min + PictureWall.PlaceOf(i).Center * Screen.Scale;
            var color = pixels[(height - 1 - (int)place.Y) * width + (int)place.X];
            Shown[PictureWall.Pictures[i].Name] = new Vector3(color.R, color.G, color.B) / 255;
        }
    }

    /// <summary>
    /// Goes on while frames and routines stand still, on the main thread: the window library waits for ever when another one shows
    /// the window.
    /// </summary>
    private sealed class Absence(IEnumerator steps) : QuarnBehaviour
    {
        public bool IsOver { get; private set; }

        protected override FramePhase Phase => FramePhase.Posted;

        protected override void Update() => IsOver = !steps.MoveNext();
    }
}

using System.Numerics;
using System.Reactive.Disposables;
using InGame;
using Pelvane.Gloamvale;
using Pelvane.Gloamvale.UI;
using PvCommon;
using PvCommon.UI.Frames;
using Quarn;
using static Pelvane.Gloamvale.GamePad;

namespace Gloamvale.Tests.Kit;

public sealed class GamePadTests : IDisposable
{
    private static readonly GamepadState Idle = new(0, "Gamepad", GamepadButtons.None, default, default, 0, 0);

    private readonly FrameLoop _loop = Boot.Start();
    private readonly HeadlessPlayer _player;
    private readonly CompositeDisposable _bindings = [];
    private readonly QuarnObject _canvas = Canvas.Create("scene").Object;
    private readonly GamePadController _controller;

    public GamePadTests()
    {
        _player = new HeadlessPlayer(_loop);
        _controller = _canvas.AddComponent(new GamePadController());
        _loop.Step();
    }

    public void Dispose() => SwapButtons(false);

    [Fact]
    public void FaceButtonsChangePlacesOnceHoweverOftenTheyAreSwapped()
    {
        Assert.Equal(23, GetAllButtonTypes().Length);
        SwapButtons(true);
        SwapButtons(true);
        Assert.True(IsSwapButtons);

        // No press counts in the frame of the swap.
        _loop.Step();
        Assert.Equal([ButtonType.A], Press(GamepadButtons.East));
        Assert.Equal([ButtonType.B], Press(GamepadButtons.South));
        Assert.Equal([ButtonType.A], Press(Key.X));

        SwapButtons(false);
        Assert.False(IsSwapButtons);
        _loop.Step();
        Assert.Equal([ButtonType.Y], Press(GamepadButtons.North));
    }

    [Fact]
    public void AHeldDirectionRepeatsAfterHalfASecond()
    {
        var times = new List<int>();
        var start = Time.FrameCount;
        _controller.Up.On.Subscribe(_ => times.Add(Time.FrameCount - start - 1));
        _player.Gamepad = Idle with { LeftStick = new Vector2(0, 1) };
        _loop.Step(60);
        Assert.Equal([0, 30, 37, 44, 51, 58], times);

        // Against each other, two keys go nowhere.
        _player.Gamepad = null;
        _player.Hold(Key.Up);
        _player.Hold(Key.Down);
        _loop.Step();
        Assert.Equal(0, LeftVertical);
    }

    [Fact]
    public void AFingerThatTremblesPressesOnce()
    {
        var (presses, pushes, wasPushed) = (0, 0, false);
        _controller.ButtonDown(new MenuButton(ButtonType.RT))!.Subscribe(_ => presses++);
        foreach (var share in (float[])[0.4f, 0.51f, 0.49f, 0.51f, 1, 0.49f, 0.51f, 0.2f])
        {
            _player.Gamepad = Idle with { RightTrigger = share, LeftStick = new Vector2(share * 0.6f, 0) };
            _loop.Step();
            var isPushed = GamePadController.TryGetAxis(null, out _);
            pushes += isPushed && !wasPushed ? 1 : 0;
            wasPushed = isPushed;
        }

        Assert.Equal((1, 1, false), (presses, pushes, wasPushed));
    }

    /// <summary>What moves the selection turns no page as well, however slowly or askew it is pushed.</summary>
    [Fact]
    public void OnePushIsOneStepOneWay()
    {
        var (upper, lower) = (AddButton(80), AddButton(-80));
        var steps = "";
        foreach (var (name, cursor) in new[] { ('N', _controller.Up), ('E', _controller.Right), ('S', _controller.Down), ('W', _controller.Left) })
        {
            cursor.On.Subscribe(_ => steps += name);
        }

        upper.Select();
        Push(new Vector2(0.6f, -0.8f));
        Assert.Equal((lower.Object, ""), (World.Current.Events.Selected, steps));
        Push(new Vector2(0.8f, 0.6f));
        Assert.Equal((lower.Object, "E"), (World.Current.Events.Selected, steps));

        // The second key is pressed before the first one is let go.
        _player.Hold(Key.Up);
        _loop.Step(3);
        _player.Hold(Key.Left);
        _loop.Step(3);
        _player.Release(Key.Up);
        _loop.Step(3);
        Assert.Equal((upper.Object, "EW"), (World.Current.Events.Selected, steps));

        Button AddButton(float height) =>
            _canvas.AddChild("button", RectTransform.At(Alignment.MiddleCenter, 200, 80, 0, height), new Image()).Object.AddComponent(new Button());

        void Push(Vector2 way)
        {
            foreach (var length in (float[])[0.2f, 0.4f, 0.7f, 1, 1, 0.7f, 0.4f, 0])
            {
                _player.Gamepad = Idle with { LeftStick = way * length };
                _loop.Step();
            }
        }
    }

    [Theory]
    [InlineData(1, 0, Dir.E)]
    [InlineData(0.25f, 0.25f, Dir.NE)]
    [InlineData(0, 1, Dir.N)]
    [InlineData(-0.5f, 0.5f, Dir.NW)]
    [InlineData(-1, -0.1f, Dir.W)]
    [InlineData(-1, -1, Dir.SW)]
    [InlineData(0.1f, -1, Dir.S)]
    [InlineData(0.2f, 0.2f, null)]
    public void TheStickPointsToOneOfEightDirections(float x, float y, Dir? expected)
    {
        _player.Gamepad = Idle with { LeftStick = new Vector2(x, y) };
        _loop.Step();
        Assert.Equal(expected, GamePadController.TryGetAxis(null, out var dir) ? dir : null);

        // While the button for slanting steps is held, straight ones don't count.
        _player.Gamepad = _player.Gamepad.Value with { Buttons = GamepadButtons.RightShoulder };
        _loop.Step();
        Assert.Equal(expected is Dir.NE or Dir.NW or Dir.SW or Dir.SE, GamePadController.TryGetAxis(null, out _));
    }

    [Fact]
    public void AButtonPressesOnlyWhatNothingCoversAndWhatIsEnabled()
    {
        var clicks = 0;
        var button = ButtonFrame.Add(_canvas, "Go", new CommonButton());
        button.RectTransform.SizeDelta = new Vector2(200, 80);
        _controller.ClickButtonDown(ButtonType.X, button, _bindings, () => clicks++);
        Press(GamepadButtons.West);
        Press(Key.V);
        _player.Click("Go");
        Assert.Equal(3, clicks);

        button.Interactable = false;
        Press(Key.V);
        button.Interactable = true;
        var cover = _canvas.AddChild("cover", RectTransform.Fill(), new Image { Color = Color.Clear });
        Press(Key.V);
        Assert.Equal(3, clicks);

        cover.Object.Destroy();
        _bindings.Clear();
        Press(Key.V);
        Assert.Equal(3, clicks);
    }

    [Fact]
    public void TheKeysAreNamedAgainAsSoonAsTheGamepadIsGone()
    {
        _player.Press(GamepadButtons.South);
        _loop.Step(5);
        Assert.True(IsGamepadInHand);

        _player.Gamepad = null;
        _loop.Step();
        Assert.False(IsGamepadInHand);
    }

    [Fact]
    public void TheOtherKeyOfAButtonCountsWhileTheFirstIsHeld()
    {
        _player.Hold(Key.X);
        _loop.Step();
        Assert.Equal([ButtonType.A], Press(Key.Enter));

        // Some programs press a key for each button of the gamepad.
        Assert.Empty(Press(GamepadButtons.South));
    }

    [Fact]
    public void WhoHitsBothButtonsStepsBack()
    {
        var clicks = 0;
        var button = _canvas.AddChild("button", RectTransform.At(Alignment.MiddleCenter, 200, 80), new Image()).Object.AddComponent(new Button());
        button.Clicked += () => clicks++;
        button.Select();
        Assert.Equal([ButtonType.B], Press(GamepadButtons.South | GamepadButtons.East));
        Assert.Equal(0, clicks);
    }

    [Fact]
    public void WhoWritesPressesNoButtons()
    {
        var text = _canvas.AddChild("text", RectTransform.At(Alignment.MiddleCenter, 300, 40), new Text());
        var field = _canvas.AddChild("field", RectTransform.At(Alignment.MiddleCenter, 300, 40), new Image()).Object.AddComponent(new InputField { Display = text });
        _player.Click(Vector2.Zero);
        Assert.Empty(Press(Key.X));
        _player.Type("x");
        Assert.Equal("x", field.Text);

        // The key that ends the writing does nothing else, neither now nor when it is let go.
        Assert.Empty(Press(Key.Enter));
        _player.Press(Key.Escape);
        World.Current.Events.Selected = null;
        Assert.Equal([ButtonType.A], Press(Key.X));
    }

    private ButtonType[] Press(GamepadButtons button) => Collect(() => _player.Press(button));

    private ButtonType[] Press(Key key) => Collect(() => _player.Press(key));

    private ButtonType[] Collect(Action press)
    {
        var pressed = new List<ButtonType>();
        using var subscriptions = new CompositeDisposable(GetAllButtonTypes().OfType<MenuButton>()
            .Select(button => _controller.ButtonDown(button)!.Subscribe(_ => pressed.Add(button.Type))));
        press();
        return [.. pressed];
    }
}

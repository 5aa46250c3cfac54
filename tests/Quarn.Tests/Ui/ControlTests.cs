/*
 * Checks buttons, toggles, sliders, scroll views and text fields together with the pointer and
 * keys that work them. AddControl puts a control on the shared page, _player feeds it input as a
 * user would, and _loop runs the frames that fades, key repeats and scrolling need. Coordinates
 * are those of the page, with the origin in its middle and y pointing up. Selection is kept by
 * World.Current.Events, so the tests that move it begin by choosing or clicking an element.
 */
using System.Numerics;

namespace Quarn.Tests.Ui;

public sealed class ControlTests
{
    /// <summary>
    /// Field initialisers run from top to bottom, so the loop exists before the page that is made
    /// in its world. The player needs the loop's value and is therefore made in the constructor.
    /// </summary>
    private readonly FrameLoop _loop = new();
    private readonly QuarnObject _page = Canvas.Create("Page").Object;
    private readonly HeadlessPlayer _player;

    public ControlTests() => _player = new HeadlessPlayer(_loop);

    [Theory]
    [InlineData(TargetGraphicType.All, true, true)]
    [InlineData(TargetGraphicType.TargetOnly, false, false)]
    [InlineData(TargetGraphicType.IncludeTarget, true, false)]
    [InlineData(TargetGraphicType.ExcludeTarget, false, true)]
    public void AControlTintsTheGraphicsThatItChooses(TargetGraphicType type, bool tintsListed, bool tintsOther)
    {
        var button = AddControl(new Button { TargetGraphicType = type });
        var listed = button.Object.AddChild("Listed", new RectTransform(), new Image());
        var other = button.Object.AddChild("Other", new RectTransform(), new Image());
        // One child is in the list and the other isn't, so a row of the table shows which of them
        // a type reaches. The control's own graphic is tinted in all four.
        button.TargetGraphics = [listed];

        button.Interactable = false;
        // The tint fades in, so frames have to pass before it can differ from white.
        _loop.Step(30);

        Assert.NotEqual(Color.White, button.TargetGraphic!.Tint);
        Assert.Equal((tintsListed, tintsOther), (listed.Tint != Color.White, other.Tint != Color.White));
    }

    [Fact]
    public void AGraphicThatComesLateTakesTheStateWhenAskedAndOwnColoursCanBeUndone()
    {
        var button = AddControl(new Button { TintsWhole = true, Interactable = false, Colors = ColorBlock.Default with { Disabled = Color.Black } });
        var late = button.Object.AddChild("Late", new RectTransform(), new Image());

        // The child was added after the button took its disabled state; this call gives it that
        // state's colour without a fade or a step.
        button.ResetGraphics();
        Assert.Equal(Color.Black, late.Tint);

        button.Transition = Transition.None;
        button.RestButtonColor();
        // The button is still disabled, so it shows the disabled colour, but that of the default
        // block instead of the black one. This works even with the transition switched off.
        Assert.Equal(ColorBlock.Default.Disabled, late.Tint);
    }

    [Theory]
    [InlineData(true, "Wobble", 1)]
    [InlineData(true, "", 0)]
    [InlineData(false, "Wobble", 0)]
    public void AControlFiresATriggerOfAnAnimatorThatRuns(bool isEnabled, string trigger, int expected)
    {
        var button = AddControl(new Button());
        // There is no animator yet, and the call must simply do nothing. The handler that counts
        // is attached later.
        button.TriggerAnimation(trigger);
        var clips = button.Object.AddComponent(new ClipAnimation());
        clips.Add("wobble", 1, static _ => { });
        var animator = button.Object.AddComponent(new Animator(clips) { Enabled = isEnabled });
        animator.AddTrigger("Wobble", "wobble");
        var entered = 0;
        animator.StateEntered += () => entered++;

        button.TriggerAnimation(trigger);

        // The state is entered inside the call, without a step. A disabled animator or an empty
        // trigger name leaves the count at 0.
        Assert.Equal(expected, entered);
    }

    [Fact]
    public void ACheckMarkGoesWithAllThatLiesBelowIt()
    {
        var toggle = AddControl(new Toggle { TintsWhole = true, IsOn = true });
        toggle.CheckGraphic = toggle.Object.AddChild("Check", new RectTransform(), new Image());
        var shine = toggle.CheckGraphic.Object.AddChild("Shine", new RectTransform(), new Image());

        toggle.IsOn = false;
        toggle.PlayEffect(instant: true);

        // The shine is hidden because its parent is the check mark, while the toggle's own graphic
        // keeps its full alpha.
        Assert.Equal((0, 1), (shine.Tint.A, toggle.TargetGraphic!.Tint.A));
        Assert.Equal((true, false), (toggle.IsToggleGraphic(shine), toggle.IsToggleGraphic(toggle.TargetGraphic)));
    }

    [Fact]
    public void WhatAToggleShowsWhileOnIsNotBroughtBackByATint()
    {
        var (on, off) = (CreateSprite("on"), CreateSprite("off"));
        var toggle = AddControl(new Toggle { TintsWhole = true, Sprites = new(on, off), Colors = ColorBlock.Default with { Pressed = Color.Black } });
        var glow = toggle.Object.AddChild("Glow", new RectTransform(), new Image());
        var image = (Image)toggle.TargetGraphic!;
        toggle.ToggleGraphics = [glow];

        toggle.SetPressedColor(true);
        _loop.Step(30);
        // The tint reaches the whole toggle, the glow included, yet the glow has to stay at alpha
        // 0 while the toggle is off. 30 frames give the fade time to end.
        Assert.Equal((Color.Black, off, 0f), (image.Tint, image.Sprite, glow.Tint.A));

        toggle.IsOn = true;
        // Switching on changes sprite and glow at once, with no step between.
        Assert.Equal((on, 1f), (image.Sprite, glow.Tint.A));

        static Sprite CreateSprite(string name) => new(name, new Texture(name, 8, 8), new Rect(0, 0, 8, 8), new Vector2(0.5f), default);
    }

    [Fact]
    public void AButtonFadesToTheColourOfItsStateAndIsLockedByAGroupAbove()
    {
        var group = _page.AddComponent(new CanvasGroup());
        var button = AddControl(new Button { Colors = ColorBlock.Default with { Pressed = Color.Black, FadeSeconds = 0.1f } });
        var clicks = 0;
        // The first handler throws on purpose; the second must still be called and count the
        // click.
        button.Clicked += () => throw new InvalidOperationException("broken");
        button.Clicked += () => clicks++;

        _player.MovePointer(Vector2.Zero, PointerButtons.Primary);
        Assert.Equal(SelectionState.Pressed, button.State);
        _loop.Step(2);
        // A fade of 0.1 seconds takes 6 frames, so red is now about half way from 1 to 0 and has
        // arrived four frames later.
        Assert.InRange(button.TargetGraphic!.Tint.R, 0.3f, 0.7f);
        _loop.Step(4);
        Assert.Equal(Color.Black, button.TargetGraphic.Tint);

        // No buttons are passed, which lets go of the pressed one; letting go over the button
        // makes the click.
        _player.MovePointer(Vector2.Zero);
        Assert.Equal(1, clicks);

        group.Interactable = false;
        _player.Click(Vector2.Zero);
        Assert.Equal(1, clicks);
        // A locked group swallows the click but leaves the state at Normal. Only the button's own
        // Interactable makes it Disabled.
        Assert.Equal(SelectionState.Normal, button.State);
        button.Interactable = false;
        Assert.Equal(SelectionState.Disabled, button.State);
    }

    [Fact]
    public void AKeyPutsTheMouseToRestUntilItIsUsedAgain()
    {
        var button = AddControl(new Button());
        var (middle, clicks) = (button.RectTransform.WorldBounds.Center, 0);
        button.Clicked += () => clicks++;
        _player.MovePointer(middle);

        _player.Press(Key.M);
        // The pointer still lies over the button, but a key has been used since, so it no longer
        // highlights. It takes a move to another point to bring that back.
        Assert.Equal(SelectionState.Normal, button.State);
        _player.MovePointer(middle + Vector2.One);
        Assert.Equal(SelectionState.Highlighted, button.State);

        _player.Press(Key.M);
        // After the second key press the mouse clicks without having moved, and the click counts
        // all the same.
        _player.Click(middle + Vector2.One);
        Assert.Equal(1, clicks);
    }

    [Fact]
    public void InAGroupTheFormerToggleIsToldBeforeTheNewOne()
    {
        var group = _page.AddComponent(new ToggleGroup());
        var told = new List<string>();
        var first = AddControl(new Toggle { Group = group, IsOn = true }, -100);
        var second = AddControl(new Toggle { Group = group }, 100);
        first.ValueChanged += isOn => told.Add($"first {isOn}");
        second.ValueChanged += isOn => told.Add($"second {isOn}");

        _player.Click(new Vector2(100, 0));
        // The second click falls on the toggle that is already on. The group keeps it on, so
        // nobody is told and the list stays at two entries.
        _player.Click(new Vector2(100, 0));
        Assert.Equal(["first False", "second True"], told);
        Assert.Same(second, group.ActiveToggle);

        // Setting the value from code goes through the group as a click does, the former toggle
        // again being told first.
        first.IsOn = true;
        Assert.Equal(["second False", "first True"], told[2..]);
    }

    [Fact]
    public void ASliderFollowsPointerAndKeysWithinItsRange()
    {
        var slider = AddControl(new Slider { Maximum = 20 });
        _player.Drag(new Vector2(0, 0), new Vector2(28, 300));
        // The slider is 80 wide, from -40 to 40, so x = 28 lies at 68 / 80 = 0.85 of it and gives
        // 17 of 20. The drag goes on although y = 300 is far outside the control.
        Assert.Equal(17, slider.Value, 0.5f);
        _player.Press(Key.Right);
        _player.Press(Key.Right);
        // The key presses stop at the maximum, and lowering the maximum pulls the value down with
        // it.
        Assert.Equal(20, slider.Value);
        slider.Maximum = 12;
        Assert.Equal(12, slider.Value);
    }

    [Fact]
    public void AHeldDirectionMovesTheSelectionAtOnceThenAfterAPauseThenSteadily()
    {
        for (var i = 0; i < 20; i++)
        {
            AddControl(new Button(), 0, 600 - 60 * i).Object.Name = $"{i}";
        }

        World.Current.Events.FirstSelected = _page.Transform.Children[0].Object;
        // Nothing is selected yet, so the first press only takes up FirstSelected and doesn't move
        // on from it.
        _player.Press(Key.Down);
        Assert.Equal("0", World.Current.Events.Selected?.Name);

        // Held for 29 frames the key moves once, as the pause before it repeats isn't over.
        _player.Press(Key.Down, 29);
        Assert.Equal("1", World.Current.Events.Selected?.Name);
        // Four moves lead from 1 to 5: one at once, one after the pause of 30 frames and two in
        // the next 12. The last 2 frames are to spare.
        _player.Press(Key.Down, 30 + 12 + 2);
        Assert.Equal("5", World.Current.Events.Selected?.Name);

        // It doesn't leave a row that is clicked meanwhile.
        _player.Hold(Key.Down);
        _loop.Step(40);
        _player.Click(new Vector2(0, 600));
        // The key is still down, but the click on row 0 has ended its repeating, so 60 more frames
        // leave the selection there.
        _loop.Step(60);
        Assert.Equal("0", World.Current.Events.Selected?.Name);
    }

    [Theory]
    [InlineData("+Down 10 +Up 4 -Up 10 -Down", 0, 0)]
    [InlineData("+Left 10 +Up 4 -Up 20 -Left", -1, 1)]
    [InlineData("+Up 3 +Left 3 -Left 3 -Up", -1, 1)]
    [InlineData("+Up 3 +Left 3 -Up 3 +Up 3 -Left 3 -Up", -1, 2)]
    [InlineData("+Down 10 +Right 4 -Right 32 -Down", 1, -2)]
    [InlineData("+Down 30 +Enter 2 -Enter 30 -Down", 0, -1)] // just when it would have gone on
    [InlineData("@0.55,0.5 1 @0.87,0.5 9 @0.84,0.54 9 @0.87,0.5 9 @0,0 1", 1, 0)]
    [InlineData("@0,0.55 1 @0,0.48 1 @0,0.55 1 @0,0 1", 0, 1)]
    [InlineData("@1,0 9 @0.7,0.7 1 @0,1 9 @0,0 1", 1, 1)]
    public void TheSelectionGoesOnlyWhereItWasMeantTo(string script, int right, int up)
    {
        // Seven columns 90 apart and seven rows 60 apart, rising with the index. Number 24 is in
        // the middle at (0, 0), so a position divided by these distances gives the moves made.
        for (var i = 0; i < 49; i++)
        {
            AddControl(new Button(), 90 * (i % 7 - 3), 60 * (i / 7 - 3));
        }

        World.Current.Events.Selected = _page.Transform.Children[24].Object;
        _loop.Step();
        _player.Play(script);

        Assert.Equal(new Vector2(90 * right, 60 * up), World.Current.Events.Selected!.RectTransform.AnchoredPosition);
    }

    [Fact]
    public void OnlyWhatKeysCanReachTakesTheSelectionFromThem()
    {
        var (first, second) = (AddControl(new Button(), -100), AddControl(new Button(), 100));
        AddControl(new Button { IsNavigable = false }, 0, 200);
        first.Select();

        // Neither a button that keys can't reach nor the empty page takes the selection away from
        // the first button.
        _player.Click(new Vector2(0, 200));
        _player.Click(new Vector2(0, -200));
        Assert.Same(first.Object, World.Current.Events.Selected);

        _player.Click(new Vector2(100, 0));
        Assert.Same(second.Object, World.Current.Events.Selected);
    }

    [Theory]
    [InlineData(false, 0.84f)]
    [InlineData(true, 1)]
    public void ArrowsScrollOnlyWhatNothingCovers(bool isCovered, float position)
    {
        var view = _page.AddChild("View", RectTransform.At(Alignment.MiddleCenter, 100, 200), new Image());
        var content = new QuarnObject("Content", RectTransform.Row(0, 1200), view.Object).RectTransform;
        var scroll = view.Object.AddComponent(new ScrollView { Content = content });
        // The window is made after the view and so lies over it; when inactive it covers nothing.
        _page.AddChild("Window", RectTransform.Fill(), new Image()).Object.ActiveSelf = isCovered;
        // No other button lies below this one, so the arrow has nowhere to move the selection and
        // can scroll instead.
        AddControl(new Button(), 300).Select();

        _player.Press(Key.Down);
        _loop.Step(60);

        // 1 is the top. The content is 1000 taller than the view, so 0.84 means that it moved by
        // 160.
        Assert.Equal(position, scroll.VerticalNormalizedPosition, 2);
    }

    [Fact]
    public void AScrollViewGivesWayBeyondItsEndsAndSpringsBack()
    {
        var view = _page.AddChild("View", RectTransform.At(Alignment.MiddleCenter, 100, 200), new Image());
        var content = new QuarnObject("Content", RectTransform.Row(0, 1000), view.Object).RectTransform;
        var scroll = view.Object.AddComponent(new ScrollView { Content = content });
        var positions = new List<float>();
        scroll.Scrolled += position => positions.Add(position.Y);
        _loop.Step();
        Assert.Equal(new Vector2(0, 1), scroll.NormalizedPosition);

        _player.MovePointer(new Vector2(0, 50), PointerButtons.Primary);
        _player.MovePointer(new Vector2(0, -100), PointerButtons.Primary);
        // 800 of the content are hidden. Followed exactly, a pull of 150 beyond the top would give
        // 1 + 150 / 800 = 1.19; the limit of 1.15 shows that the view resists.
        Assert.InRange(scroll.VerticalNormalizedPosition, 1.01f, 1.15f);
        _player.MovePointer(new Vector2(0, -100));
        _loop.Step(120);
        Assert.Equal(1, scroll.VerticalNormalizedPosition, 3);

        scroll.VerticalNormalizedPosition = 0.25f;
        // (1 - 0.25) * 800 = 600. The content moves at once, but Scrolled is checked only after a
        // step.
        Assert.Equal(600, content.AnchoredPosition.Y, 2);
        _loop.Step();
        Assert.Equal(0.25f, positions[^1], 3);
        content.SizeDelta = new Vector2(0, 1400);
        _loop.Step();
        // The offset of 600 stays while the hidden part grows to 1200, so the same place now reads
        // 1 - 600 / 1200. A change of size has to be reported like a scroll.
        Assert.Equal(0.5f, positions[^1], 3);
    }

    [Fact]
    public void AThrownListRollsOnUntilItRests()
    {
        var view = _page.AddChild("View", RectTransform.At(Alignment.MiddleCenter, 100, 600), new Image());
        var content = new QuarnObject("Content", RectTransform.Row(0, 9000), view.Object).RectTransform;
        var scroll = view.Object.AddComponent(new ScrollView { Content = content });
        _player.Drag(new Vector2(0, -200), new Vector2(0, 100));
        var letGo = content.AnchoredPosition.Y;
        Assert.InRange(letGo, 280, 330);

        // The speed must come down to exactly zero, or this would go on stepping. The 8400 hidden
        // units leave room for the roll to end by itself and not at the list's edge.
        _loop.StepUntil(() => scroll.Velocity == Vector2.Zero);
        Assert.InRange(content.AnchoredPosition.Y, letGo + 200, letGo + 1500);
    }

    [Fact]
    public void AFieldTakesWhatMayBeTypedAndKeepsItsKeysToItself()
    {
        var display = _page.AddChild("Text", RectTransform.Fill(), new Text { ReceivesPointer = false });
        var field = AddControl(new InputField { Display = display, CharacterLimit = 4 });
        var ended = new List<string>();
        field.EditEnded += ended.Add;
        _player.Click(Vector2.Zero);

        _player.Type("灯りa𠮷bcd\b");
        // The fourth typed character takes two UTF-16 units. Only the first three units are
        // compared, which the limit of 4 and the closing backspace must leave alone.
        Assert.Equal("灯りa", field.Text[..3]);

        // All three in one frame.
        _player.Hold(Key.Home);
        // The order counts within the frame: Home goes to the front, Delete removes the first
        // character, and x takes its place.
        _player.Hold(Key.Delete);
        _player.Type("x");
        Assert.StartsWith("xりa", display.Content, StringComparison.Ordinal);
        Assert.Same(field.Object, World.Current.Events.Selected);

        // Enter ends the edit and reports the text once, so the field has to be clicked again
        // before more can be typed.
        _player.Type("\n");
        Assert.Equal([field.Text], ended);
        field.Text = "";
        field.InputContent = InputContent.Integer;
        _player.Click(Vector2.Zero);
        _player.Type("-4a-2");
        // An integer takes a minus only at its start and no letters, so the a and the second minus
        // are dropped.
        Assert.Equal("-42", field.Text);

        Platform.Clipboard.Text = "a\n7";
        _player.Hold(Key.Control);
        _player.Press(Key.V);
        // Pasted text passes the same filter: of "a\n7" only the 7 remains, and it just fits the
        // limit of 4.
        Assert.Equal("-427", field.Text);
    }

    /// <summary>
    /// Makes an 80 by 50 child of the page, x and y away from its middle, and adds the control to
    /// it. The image is there first, and the control uses it as its TargetGraphic without being
    /// told. Children keep the order of the calls, which tests rely on when they index them.
    /// </summary>
    private T AddControl<T>(T control, float x = 0, float y = 0)
        where T : QuarnBehaviour =>
        _page.AddChild(typeof(T).Name, RectTransform.At(Alignment.MiddleCenter, 80, 50, x, y), new Image()).Object.AddComponent(control);
}

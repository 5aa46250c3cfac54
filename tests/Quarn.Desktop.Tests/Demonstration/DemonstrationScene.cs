/*
 * Builds a sample screen out of nested objects: texts in several languages, settings, a long list
 * and buttons. Build makes the canvas and a column, and the Add methods fill that column from top
 * to bottom, so the order of their calls is the order on the screen. Later behaviour hangs on the
 * handlers set in AddButtons, which count lamps or open a dialog over the page. Nothing is kept in
 * fields, so each call of Build gives an independent screen.
 */
using System.Collections;
using System.Numerics;

namespace Quarn.Desktop.Tests.Demonstration;

/// <summary>One screen with everything that an interface can do. It needs a running frame loop, with or without a window.</summary>
public static class DemonstrationScene
{
    public static Canvas Build()
    {
        var canvas = Canvas.Create("Demonstration");
        var page = canvas.Object;
        page.AddChild("Background", RectTransform.Fill(), new Image
        {
            Gradient = new Gradient(Palette.Panel, Palette.Ink),
        });

        var column = page.AddChild("Column", RectTransform.Fill(new Edges(32, 32, 16, 24)), new VerticalLayoutGroup { Spacing = 20 }).Object;
        column.AddChild("Title", new RectTransform(), new Text
        {
            Content = "Gloamvale",
            FontSize = 56,
            Alignment = Alignment.MiddleCenter,
            Color = Color.White,
            Gradient = new Gradient(Palette.Text, Palette.Gold),
            Outline = new Outline(Palette.Outline, 4),
            Shadow = new Shadow(Palette.Outline, new Vector2(0, -4)),
        });

        AddLanguages(column);
        AddSettings(column);
        AddList(column);
        AddButtons(column, page);
        // The selection frame has a canvas of its own. Only the first canvas is returned, so the
        // caller gets no reference to this one.
        Canvas.Create("Selection", 1000).Object.AddChild("Frame", new RectTransform(), new SelectionFrame());
        return canvas;
    }

    /// <summary>
    /// Japanese, English and Chinese lines put different scripts through the same text component.
    /// The tags stand in mid-sentence, so colours and sizes change within a line.
    /// </summary>
    private static void AddLanguages(QuarnObject column)
    {
        var panel = column.AddChild("Languages", new RectTransform(), new Panel()).Object;
        panel.AddComponent(new VerticalLayoutGroup { Padding = new Edges(24, 24, 12, 12), Spacing = 4 });
        foreach (var line in (string[])
        [
            "今夜の霧は<color=#F0BE48>とても深い</color>。「灯りを消すな」と<size=36>老人</size>は言った。",
            "The lamp burns low, and <color=#5CCE8C>something</color> beyond the <size=36>old gate</size> is awake.",
            "地下城的入口在<color=#E24840>黃昏</color>之後才會<size=36>打開</size>，請小心腳步。",
        ])
        {
            panel.AddChild("Text", new RectTransform(), new Text { Content = line });
        }
    }

    private static void AddSettings(QuarnObject column)
    {
        var row = column.AddChild("Settings", new RectTransform(), new HorizontalLayoutGroup { Spacing = 16 });
        var box = row.Object.AddChild("Music", RectTransform.At(Alignment.MiddleLeft, 72, 72), new Panel { Color = Palette.Raised });
        // An inset of 18 on each side leaves a mark of 36 in the box of 72.
        var check = box.Object.AddChild("Check", RectTransform.Fill(new Edges(18)), new Panel { Color = Palette.Gold, LineWidth = 0, Radius = 10 });
        box.Object.AddComponent(new Toggle { CheckGraphic = check, IsOn = true });

        // Created before its fill and handle, because those are children of its own object. They
        // are assigned below, and the value is then set once more with both in place.
        var slider = row.Object.AddChild("Volume", RectTransform.At(Alignment.MiddleLeft, 240, 72), new Slider { Value = 0.6f });
        slider.Object.AddComponent(new LayoutElement { Width = new LayoutSize(160, 160, 1) });
        // Shows nothing, but covers the whole slider, which is much higher than its track of 16.
        slider.Object.AddComponent(new Image { Color = Color.Clear });
        var track = slider.Object.AddChild("Track", Across(16), new Panel { Color = Palette.Ink, Radius = 8 });
        slider.Fill = track.Object.AddChild("Fill", RectTransform.Fill(), new Panel { Color = Palette.Gold, LineWidth = 0, Radius = 8 }).RectTransform;
        // A radius of half the size makes the handle a circle. Its width of 44 is also what Across
        // takes off the track, so change both together.
        var handle = track.Object.AddChild("Handle", RectTransform.At(Alignment.MiddleCenter, 44, 44), new Panel { Color = Palette.Text, Radius = 22, LineColor = Palette.Outline });
        slider.Handle = handle.RectTransform;
        slider.TargetGraphic = handle;
        slider.Value = 0.6f;

        var field = row.Object.AddChild("Name", RectTransform.At(Alignment.MiddleLeft, 280, 72), new Panel { Color = Palette.Ink });
        var area = new Edges(20, 20, 0, 0);
        field.Object.AddComponent(new InputField
        {
            Display = field.Object.AddChild("Text", RectTransform.Fill(area), new Text { Wraps = false, Alignment = Alignment.MiddleLeft }),
            Placeholder = field.Object.AddChild("Placeholder", RectTransform.Fill(area), new Text
            {
                Content = "Your name",
                Color = Palette.Muted,
                Alignment = Alignment.MiddleLeft,
            }),
            CharacterLimit = 12,
        });
    }

    /// <summary>
    /// The frame holds a masked view and a scrollbar side by side, and the view holds the rows. The
    /// ScrollView comes last because it needs both the rows and the bar.
    /// </summary>
    private static void AddList(QuarnObject column)
    {
        var frame = column.AddChild("List", new RectTransform(), new Panel { Color = Palette.Ink });
        frame.Object.AddComponent(new LayoutElement { Height = new LayoutSize(0, 0, 1) });
        // The 32 on the right keep the rows clear of the bar, which is 12 wide and 10 from the
        // edge and so takes up 22.
        var view = frame.Object.AddChild("View", RectTransform.Fill(new Edges(12, 32, 2, 2)), new Mask());
        view.Object.AddComponent(new Image { Color = Color.Clear });
        // Grows with its rows: 200 of 80, 199 gaps of 8 and a padding of 20 come to 17,612. The
        // rows are all real objects, and the mask hides those out of sight.
        var rows = view.Object.AddChild("Rows", RectTransform.Row(0, 0), new VerticalLayoutGroup { Spacing = 8, FitsHeight = true, Padding = new Edges(0, 0, 10, 10) });
        for (var i = 1; i <= 200; i++)
        {
            var row = rows.Object.AddChild("Row", RectTransform.Row(0, 80), new Panel { Color = Palette.Panel, Radius = 12 });
            row.Object.AddComponent(new Button());
            // Colours repeat every three rows, starting with blue, red, green. The badge ends at
            // 16 + 48 = 64, so the name, which starts at 84, stays clear of it.
            row.Object.AddChild("Badge", RectTransform.At(Alignment.MiddleLeft, 48, 48, 16), new Panel
            {
                Color = i % 3 == 0 ? Palette.Green : i % 3 == 1 ? Palette.Blue : Palette.Red,
                Radius = 24,
                LineWidth = 0,
            });
            row.Object.AddChild("Name", RectTransform.Fill(new Edges(84, 120, 0, 0)), new Text { Content = $"Lantern {i}", Alignment = Alignment.MiddleLeft });
            // The colour tag closes before the G, so only the number is gold; row 200 shows 3000.
            row.Object.AddChild("Price", RectTransform.Fill(new Edges(0, 24, 0, 0)), new Text
            {
                Content = $"<color=#F0BE48>{i * 15}</color> G",
                Alignment = Alignment.MiddleRight,
                Color = Palette.Muted,
            });
        }

        // Fastened to the right edge over the full height; the -32 leaves 16 free above and below.
        var track = frame.Object.AddChild("Bar", new RectTransform
        {
            AnchorMin = new Vector2(1, 0),
            AnchorMax = Vector2.One,
            Pivot = new Vector2(1, 0.5f),
            SizeDelta = new Vector2(12, -32),
            AnchoredPosition = new Vector2(-10, 0),
        }, new Panel { Color = Palette.Panel, LineWidth = 0, Radius = 6 });
        var handle = track.Object.AddChild("Handle", RectTransform.Fill(), new Panel { Color = Palette.Line, LineWidth = 0, Radius = 6 });
        frame.Object.AddComponent(new ScrollView
        {
            Content = rows.RectTransform,
            VerticalScrollbar = track.Object.AddComponent(new Scrollbar { Handle = handle.RectTransform, TargetGraphic = handle }),
        });
    }

    /// <summary>
    /// The page is passed in besides the column because the dialog has to cover the whole screen
    /// and must not become one more entry in the column.
    /// </summary>
    private static void AddButtons(QuarnObject column, QuarnObject page)
    {
        var row = column.AddChild("Buttons", new RectTransform(), new HorizontalLayoutGroup { Spacing = 16 });
        // Captured by the handler below, so the count lives as long as the button. It is raised
        // before it is written, so the first click shows 1.
        var lamps = 0;
        var count = AddButton(row.Object, "Light a lamp");
        // Relies on AddButton giving its button exactly one text.
        var label = count.Object.GetComponentInChildren<Text>()!;
        count.Clicked += () => label.Content = $"Lamps lit: {++lamps}";
        AddButton(row.Object, "Leave").Clicked += () => ShowDialog(page);
        column.AddChild("Hint", new RectTransform(), new Text
        {
            Content = "Mouse, arrow keys and Enter, or a gamepad",
            FontSize = 24,
            Color = Palette.Muted,
            Alignment = Alignment.MiddleCenter,
        });
    }

    /// <summary>
    /// Builds a new dialog each time. Its parts all hang under the cover, so destroying the cover,
    /// as both buttons do, removes the dialog completely.
    /// </summary>
    private static void ShowDialog(QuarnObject page)
    {
        var cover = page.AddChild("Dialog", RectTransform.Fill(), new Image { Color = Palette.Ink.WithAlpha(0.75f) });
        var panel = cover.Object.AddChild("Panel", RectTransform.At(Alignment.MiddleCenter, 600, 360), new Panel { Radius = 24 });
        // The 140 at the bottom make room for the buttons, which start at 40 and are 88 high and
        // so reach up to 128.
        panel.Object.AddChild("Question", RectTransform.Fill(new Edges(40, 40, 40, 140)), new Text
        {
            Content = "Leave the valley?\n<color=#A9B0D0><size=24>The lamps go out behind you.</size></color>",
            FontSize = 40,
            Alignment = Alignment.MiddleCenter,
        });
        var row = panel.Object.AddChild("Buttons", new RectTransform
        {
            AnchorMin = Vector2.Zero,
            AnchorMax = new Vector2(1, 0),
            Pivot = new Vector2(0.5f, 0),
            SizeDelta = new Vector2(-80, 88),
            AnchoredPosition = new Vector2(0, 40),
        }, new HorizontalLayoutGroup { Spacing = 16 });
        var stay = AddButton(row.Object, "Stay");
        stay.Clicked += cover.Object.Destroy;
        AddButton(row.Object, "Go").Clicked += cover.Object.Destroy;
        // Moves the selection into the dialog; otherwise it would stay on the page behind, and
        // Enter would act there.
        stay.Select();
        var group = cover.Object.AddComponent<CanvasGroup>();
        group.StartRoutine(FadeIn(group));
    }

    /// <summary>
    /// Raises the opacity over 0.15 seconds of unscaled time, so a changed time scale does not
    /// affect it. With frames of 0.06 seconds the values are 0.4, 0.8 and then 1.
    /// </summary>
    private static IEnumerator FadeIn(CanvasGroup group)
    {
        const float Seconds = 0.15f;
        for (var time = Time.UnscaledDeltaTime; time < Seconds; time += Time.UnscaledDeltaTime)
        {
            group.Alpha = time / Seconds;
            yield return null;
        }

        // The loop ends before it reaches the full value, so this sets it. A first frame longer
        // than 0.15 seconds comes here directly.
        group.Alpha = 1;
    }

    /// <summary>
    /// The label also names the object. The button comes back without a handler, so the caller has
    /// to add one to Clicked.
    /// </summary>
    private static Button AddButton(QuarnObject parent, string label)
    {
        var panel = parent.AddChild(label, new RectTransform(), new Panel
        {
            Color = Palette.Raised,
            Shadow = new Shadow(Palette.Outline, new Vector2(0, -4)),
        });
        panel.Object.AddComponent(new LayoutElement { Width = new LayoutSize(0, 0, 1), Height = new LayoutSize(88) });
        panel.Object.AddChild("Label", RectTransform.Fill(), new Text { Content = label, FontSize = 32, Alignment = Alignment.MiddleCenter });
        return panel.Object.AddComponent(new Button());
    }

    /// <summary>
    /// A strip across the middle of its parent, 44 narrower than it. That leaves 22 at either end,
    /// half of the slider's handle: in a slider 160 wide the track is 116, and a handle centred on
    /// its end just touches the slider's edge.
    /// </summary>
    private static RectTransform Across(float height) => new()
    {
        AnchorMin = new Vector2(0, 0.5f),
        AnchorMax = new Vector2(1, 0.5f),
        SizeDelta = new Vector2(-44, height),
    };
}

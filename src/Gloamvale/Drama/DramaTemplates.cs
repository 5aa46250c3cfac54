using System.Numerics;
using Pelvane.Drama.Views.Quarn;
using Pelvane.Gloamvale.ResourceModel;

namespace Pelvane.Gloamvale;

/// <summary>What story scenes are made of. The names count from the folder of the story scenes.</summary>
public static class DramaTemplates
{
    public const string MessageWindow = "Message/MessageWindow";
    public const string NamePlate = "Message/NamePlateLeft";
    public const string Choice = "Message/Choice";
    public const string Narration = "Narration/00001";

    private const float Margin = 20;

    private static readonly Color Crimson = Color.FromRgb(0xB8304C);
    private static readonly Color Indigo = Color.FromRgb(0x535E9C);
    private static readonly Gradient Bulge = new(new Color(1.12f, 1.12f, 1.12f), new Color(0.92f, 0.92f, 0.92f));

    /// <summary>Makes them known to the asset registry, with the portraits of everybody whom the content has a picture of.</summary>
    public static void Register()
    {
        AssetBundleAssetLoader.Add(DramaView.Template);
        Add(MessageWindow, CreateMessageWindow);
        Add(NamePlate, CreateNamePlate);
        Add(Choice, CreateChoice);
        Add(Narration, CreateNarration);
        foreach (var name in AssetBundleAssetLoader.FindNames(AssetManager.DramaImagePath + "/Actor/"))
        {
            AssetBundleAssetLoader.Add(new Template(name, () => CreatePortrait(AssetBundleAssetLoader.LoadAll<Sprite>(name))));
        }
    }

    private static void Add(string name, Func<QuarnObject, MessageComponent> create) =>
        AssetBundleAssetLoader.Add(Template.For($"{AssetManager.DramaImagePath}/{name}", () =>
        {
            var window = new QuarnObject(Path.GetFileName(name), RectTransform.Fill());
            return window.AddComponent(create(window));
        }));

    private static QuarnObject CreatePortrait(Sprite[] sprites)
    {
        var portrait = new QuarnObject("Portrait", RectTransform.Fill());
        portrait.AddComponent(new Image { Sprite = sprites[0], PreservesAspect = true });
        portrait.AddComponent(new SpeakerLight());
        var face = portrait.AddComponent(new SpriteElementStateGroup());
        face.SetSprites(sprites);
        face.SetBlink();
        return portrait;
    }

    private static MessageComponent CreateMessageWindow(QuarnObject window)
    {
        // The room below the window keeps it away from the edge of the screen.
        var panel = window.AddChild("Panel", RectTransform.Fill(new Edges(Margin, Margin, 4, 84)), new Panel
        {
            Shadow = new Shadow(Palette.Outline.WithAlpha(0.6f), new Vector2(0, -8)),
        });
        return new MessageComponent
        {
            BackgroundColor = panel,
            Text = panel.Object.AddChild("Text", RectTransform.Fill(new Edges(36, 36, 54, 24)), new Text { LineSpacing = 1.1f, AvoidsStubs = true }),
            WaitingIcon = AddWaitingIcon(panel.Object, Alignment.LowerRight, -22, 16),
        };
    }

    /// <summary>Lies on the upper edge of the message window, as wide as the name.</summary>
    private static MessageComponent CreateNamePlate(QuarnObject window)
    {
        var panel = window.AddChild("Panel", RectTransform.At(Alignment.LowerLeft, 0, 62, 2 * Margin + 6, -38), new Panel
        {
            Color = Crimson,
            Gradient = Bulge,
            LineColor = Palette.Outline,
            LineWidth = 3,
            Radius = 8,
            Shadow = new Shadow(Palette.Outline, new Vector2(0, -5)),
        });
        panel.Object.AddComponent(new HorizontalLayoutGroup { Padding = new Edges(28, 28, 4, 4), FitsWidth = true });
        return new MessageComponent
        {
            BackgroundColor = panel,
            Text = panel.Object.AddChild("Name", new RectTransform(), new Text { IsBold = true, Wraps = false }),
        };
    }

    private static MessageComponent CreateChoice(QuarnObject window)
    {
        window.AddComponent(new ChoiceMotion(window.AddComponent(new CanvasGroup { Alpha = 0 })));
        var panel = window.AddChild("Panel", RectTransform.Fill(), new Panel
        {
            Color = Indigo,
            Gradient = Bulge,
            LineColor = Palette.Outline,
            LineWidth = 3,
            Shadow = new Shadow(Palette.Outline, new Vector2(0, -5)),
        });
        return new MessageComponent
        {
            BackgroundColor = panel,
            Text = panel.Object.AddChild("Text", RectTransform.Fill(new Edges(24, 24, 4, 4)), new Text { IsBold = true, MostLines = 2 }),
        };
    }

    private static MessageComponent CreateNarration(QuarnObject window)
    {
        var shade = window.AddComponent(new Image());
        shade.CrossFadeColor(Palette.Ink.WithAlpha(0.78f), 0);
        return new MessageComponent
        {
            BackgroundColor = shade,
            Text = window.AddChild("Text", RectTransform.Fill(new Edges(72)), new Text { LineSpacing = 1.3f, AvoidsStubs = true }),
            WaitingIcon = AddWaitingIcon(window, Alignment.LowerCenter, 0, 120),
        };
    }

    private static QuarnObject AddWaitingIcon(QuarnObject window, Alignment corner, float x, float y)
    {
        var icon = window.AddChild("Waiting", RectTransform.At(corner, 40, 40, x, y), new Text { Content = "▼", FontSize = 24, Alignment = Alignment.MiddleCenter });
        return icon.Object.AddComponent(new WaitingMotion()).Object;
    }
}

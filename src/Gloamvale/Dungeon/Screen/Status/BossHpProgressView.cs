using System.Numerics;
using PvCommon.UI.Controls;

namespace InGame;

/// <summary>The name and the bar that follow a boss over the floor.</summary>
public sealed class BossHpProgressView : CommonView
{
    private const float Width = 190;
    private const float Height = 16;
    private const float NameHeight = 28;
    private const float MapGap = 8;

    // From the sprite's position down to the bar, in cells. Any lower, it would cover the face of a hero who stands before him.
    private const float Drop = 0.42f;
    private const float LargeDrop = 0.68f;
    private const float LowHp = 0.3f;

    // A narrower fill would vanish within the frame while the boss still stands.
    private const float SmallestShare = 0.06f;
    private const float FarewellSeconds = 1;

    private static readonly Color LowColor = new(1, 0, 0);
    private static readonly Color HighColor = new(0.5f, 1, 0);

    private readonly MainSystem _page;
    private readonly CanvasGroup _canvasGroup = new() { Alpha = 0, BlocksPointer = false };
    private readonly Panel _fill = new() { LineWidth = 0, Radius = Height / 2 };
    private readonly Text _name = new()
    {
        FontSize = 22,
        IsBold = true,
        Wraps = false,
        Alignment = Alignment.MiddleCenter,
        Outline = new Outline(Palette.Outline, 3),
    };

    public BossHpProgressView(MainSystem page)
    {
        _page = page;
        Show(() => Model!.HpData, SetHpData);
        Show(() => Model!.OwnerName, name => _name.Content = name);
    }

    private BossHpProgressViewModel? Model => DataContext as BossHpProgressViewModel;

    /// <summary>Hangs a bar under a boss, behind everything else on the page.</summary>
    public static async Task<BossHpProgressViewModel> CreateAsync(Enemy boss, SSCharacter sprite, IObservable<HpData> hp)
    {
        var model = new BossHpProgressViewModel(boss, sprite, hp);
        if (World.Current.Find<MainSystem>() is { } page)
        {
            var view = page.Object.AddChild("BossHp", RectTransform.At(Alignment.MiddleCenter, Width, Height), new BossHpProgressView(page));
            view.Transform.SiblingIndex = 0;
            await view.SetDataContextAsync(model, CancellationToken.None);
        }

        return model;
    }

    public void SetHpData(HpData hp)
    {
        var share = hp.MaxHp == 0 ? 0 : Math.Clamp((float)hp.Hp / hp.MaxHp, 0, 1);
        _fill.RectTransform.AnchorMax = new Vector2(share > 0 ? MathF.Max(share, SmallestShare) : 0, 1);
        _fill.Color = share <= LowHp ? LowColor : HighColor;
        if (hp.Hp == 0)
        {
            StartRoutine(Utils.DelayThen(FarewellSeconds, Object.Destroy));
        }
    }

    protected override void AwakeInternal()
    {
        base.AwakeInternal();
        Object.AddComponent(_canvasGroup);
        Object.AddComponent(new Panel { Color = Palette.Ink, Radius = Height / 2 });
        Object.AddChild("Fill", RectTransform.Fill(new Edges(3)), _fill);
        Object.AddChild("Name", RectTransform.Row(-NameHeight, NameHeight), _name);
    }

    protected override void Update()
    {
        if (Model is not { } model)
        {
            return;
        }

        if (model.Parent.PositionIfPresent is not { } position || Camera.Main is not { } camera)
        {
            Object.Destroy();
            return;
        }

        var foot = new Vector2(position.X, position.Y - (model.IsOwnerQuad ? LargeDrop : Drop) * Config.ActualMapChipSize);
        var place = Canvas.FromWindow(camera.ToScreen(foot));

        // For a boss who stands further up, it waits between the status and the minimap. Nor does it reach behind the minimap from beside it.
        // While a scene hides both, it stays with him.
        var page = Object.Parent!.RectTransform.WorldBounds;
        var highest = page.Top - UIView.Height - NameHeight - Height;
        var mapEdge = page.X + DungeonMiniMapView.Left - MapGap;
        if (_page.UIView.Object.ActiveSelf && (place.Y > highest || (place.X < mapEdge && place.Y + NameHeight + Height > page.Top - DungeonMiniMapView.Depth)))
        {
            place = new Vector2(MathF.Min(place.X, mapEdge - Width / 2), MathF.Min(place.Y, highest));
        }

        Transform.Position = new Vector3(place, 0);
        _canvasGroup.Alpha = model.IsOwnerVisible && !model.Parent.IsAttacking ? 1 : 0;

        // It would cover the numbers that jump up over a hero who stands before him.
        _name.Enabled = !model.IsBeforeOwner(_page.Player.Loc);
    }
}

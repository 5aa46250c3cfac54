using System.Numerics;
using PvCommon.UI.Controls;
using Quarn;

namespace InGame;

/// <summary>The bar that follows a boss over the floor.</summary>
public sealed class BossHpProgressView : CommonView
{
    private const float WidthPerCell = 108;
    private const float Height = 16;

    // From the middle of the boss's lowest cells to his feet, in cells.
    private const float FootDistance = 0.42f;
    private const float LowHp = 0.3f;
    private const float FarewellSeconds = 1;

    private static readonly Color LowColor = new(1, 0, 0);
    private static readonly Color HighColor = new(0.5f, 1, 0);

    private readonly CanvasGroup _canvasGroup = new() { Alpha = 0, BlocksPointer = false };
    private readonly Panel _fill = new() { LineWidth = 0, Radius = Height / 2 };

    public BossHpProgressView() => Show(() => Model!.HpData, SetHpData);

    private BossHpProgressViewModel? Model => DataContext as BossHpProgressViewModel;

    /// <summary>Hangs a bar over a boss, behind everything else on the page.</summary>
    public static async Task<BossHpProgressViewModel> CreateAsync(Enemy boss, SSCharacter sprite, IObservable<HpData> hp)
    {
        var model = new BossHpProgressViewModel(boss, sprite, hp);
        if (World.Current.Find<MainSystem>() is { } page)
        {
            var view = page.Object.AddChild("BossHp", RectTransform.At(Alignment.MiddleCenter, WidthPerCell * model.OwnerSize, Height), new BossHpProgressView());
            view.Transform.SiblingIndex = 0;
            await view.SetDataContextAsync(model, CancellationToken.None);
        }

        return model;
    }

    public void SetHpData(HpData hp)
    {
        var share = hp.MaxHp == 0 ? 0 : Math.Clamp((float)hp.Hp / hp.MaxHp, 0, 1);
        _fill.RectTransform.AnchorMax = new Vector2(share, 1);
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

        // A large boss stands with his north-west cell at his position.
        var others = model.OwnerSize - 1;
        var foot = new Vector2(position.X, position.Y) + new Vector2(others / 2f, -others - FootDistance) * Config.ActualMapChipSize;
        var place = Canvas.FromWindow(camera.ToScreen(foot));
        Transform.Position = new Vector3(place, 0);
        _canvasGroup.Alpha = model.IsOwnerVisible && !model.Parent.IsAttacking ? 1 : 0;
    }
}

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>An expedition as a picture of its land. One that is locked lies in the dark.</summary>
public sealed class ExpeditionSelectionContent : CommonButton<ExpeditionSelectionContentModel>
{
    private const float Height = 164;
    private const float LockSize = 64;
    private const float SignSize = 34;

    private static readonly Color Dark = new(0.32f, 0.32f, 0.42f);

    private ExpeditionSelectionContent(QuarnObject card)
    {
        var land = ExpeditionPicture.Fill(card, Height);
        card.AddComponent(new Button { TintsWhole = true });
        land.Object.Parent!.AddChild("Shade", RectTransform.Fill(new Edges(0, 0, Height / 2, 0)), new Image
        {
            Color = Palette.Ink,
            Gradient = new Gradient(Color.White.WithAlpha(0), Color.White.WithAlpha(0.85f)),
            ReceivesPointer = false,
        });
        var padlock = card.AddChild("Lock", RectTransform.At(Alignment.MiddleCenter, LockSize, LockSize, 0, 16), new Image { Sprite = AssetBundleAssetLoader.Load<Sprite>("Images/UI/icon_lock") }).Object;

        var caption = card.AddChild("Caption", RectTransform.Fill(new Edges(20, 20, Height - 58, 10)), new HorizontalLayoutGroup
        {
            Spacing = 6,
            ChildAlignment = Alignment.MiddleLeft,
            FillsAcross = false,
        }).Object;
        var name = caption.AddWide("Name", new Text { FontSize = 32, IsBold = true, MostLines = 1, Outline = new Outline(Palette.Outline, 3) });
        var hourglass = caption.AddIcon("Images/UI/icon_time", SignSize).Object;
        var time = caption.AddChild("Time", new RectTransform(), new Text { Wraps = false, Outline = new Outline(Palette.Outline, 3) });

        Show(() => Model.Master.ImageId, id => this.ShowLand(land, id));
        Show(() => Model.Master.Name, name);
        Show(() => TimeSpan.FromMinutes(Model.Master.Minutes).FormatDigital(), time);
        Show(() => Model.IsLocked, isLocked =>
        {
            land.Color = isLocked ? Dark : Color.White;
            padlock.ActiveSelf = isLocked;
            hourglass.ActiveSelf = time.Object.ActiveSelf = !isLocked;
        });
    }

    public static Template Template { get; } = Template.For(nameof(ExpeditionSelectionContent), static () =>
    {
        var card = new QuarnObject(nameof(ExpeditionSelectionContent), new RectTransform());
        return card.AddComponent(new ExpeditionSelectionContent(card));
    });
}

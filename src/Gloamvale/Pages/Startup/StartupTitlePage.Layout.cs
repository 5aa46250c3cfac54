using Pelvane.Gloamvale.UI;
using PvCommon.UI.Frames;
using Quarn;

namespace Pelvane.Gloamvale.Pages.Startup;

public sealed partial class StartupTitlePage
{
    private const float Margin = 28;

    private readonly CommonButton _startButton;
    private readonly CommonButton _deleteButton;

    private StartupTitlePage(QuarnObject page)
    {
        AddPicture("Images/Background/title", RectTransform.Fill());
        page.AddChild("Fireflies", RectTransform.Fill(new Edges(0, 0, 560, 260)), new Fireflies());
        AddPicture("Images/UI/logo", RectTransform.At(Alignment.UpperCenter, 648, 135, 0, -128));

        var place = page.AddChild("Start", RectTransform.At(Alignment.LowerCenter, 380, 92, 0, 152), new HorizontalLayoutGroup()).Object;
        _startButton = ButtonFrame.Add(place, TermDefinition.StartupTitlePage.Start, new CommonButton(), ButtonLook.Golden);
        _startButton.Text!.FontSize = 40;
        _startButton.Bind(GamePad.ButtonType.A, GameStart);

        var (options, backup) = (TermDefinition.OptionMenuDialog.Title, TermDefinition.TitleSettingDialog.CloudMenuTitle);
        RoundButton.Add(page, Alignment.LowerLeft, new(Margin, Margin), "icon_settings", options, GamePad.ButtonType.RB, () => ShowSettings(isCloudMenu: false));
        RoundButton.Add(page, Alignment.LowerRight, new(-Margin, Margin), "icon_storehouse", backup, GamePad.ButtonType.RT, () => ShowSettings(isCloudMenu: true));

        var below = page.AddChild("Delete", RectTransform.At(Alignment.LowerCenter, 340, 64, 0, 68), new HorizontalLayoutGroup()).Object;
        _deleteButton = ButtonFrame.Add(below, TermDefinition.Common.DeleteDungeonInterruptionDataAndLogout, new CommonButton());
        _deleteButton.Object.GetComponent<LayoutElement>()!.Height = new LayoutSize(64);
        _deleteButton.Text!.FontSize = 26;
        _deleteButton.Bind(GamePad.ButtonType.LB, DeleteRun);
        Show(() => Model.IsDungeonSuspended, isSuspended => _deleteButton.IsVisible = isSuspended);

        page.AddChild("Version", RectTransform.At(Alignment.LowerCenter, 300, 32, 0, 18), new Text
        {
            Content = $"Ver {Platform.Version}",
            FontSize = 22,
            Color = Palette.Muted,
            Alignment = Alignment.MiddleCenter,
        });

        void AddPicture(string path, RectTransform at) => page.AddChild(path, at, new Image { Sprite = AssetBundleAssetLoader.Load<Sprite>(path) });
    }

    public static Template Template { get; } = Template.For("Pages/StartupTitlePage", static () =>
    {
        var page = new QuarnObject("StartupTitlePage", RectTransform.Fill());
        return page.AddComponent(new StartupTitlePage(page));
    });
}

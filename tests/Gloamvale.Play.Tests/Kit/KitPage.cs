using GeneratedCommon.Tasks;
using Gloamvale.Play.Tests.Navigation;
using Pelvane.Gloamvale;
using Pelvane.Gloamvale.ResourceModel;
using Pelvane.Gloamvale.UI;
using PvCommon;
using PvCommon.UI.Controls;
using PvCommon.UI.Frames;
using TaskNavigation.Behaviours;
using TaskNavigation.Navigatables.Dialogs;

namespace Gloamvale.Play.Tests.Kit;

/// <summary>Every control of the kit, and a row for each window.</summary>
public sealed class KitPage : PageViewBase<PagesScene>
{
    private readonly CommonButton _leave;

    public KitPage(PageFrame frame)
    {
        frame.Title = "Kit";
        var tabs = frame.AddTabs();
        tabs.Add(TermDefinition.Common.Item, GamePad.DPadButtonType.Left, static () => { });
        tabs.Add(TermDefinition.Common.Crystal, GamePad.DPadButtonType.Right, static () => { });
        var values = frame.AddValues();
        values.Add(TermDefinition.Common.Attack, "12 → <color=#5CCE8C>17</color>");
        values.Add(TermDefinition.Common.ElapsedTime, "42:17");
        frame.AddSlider(TermDefinition.SoundSettingDialog.BackgroundMusic).Value = 0.7f;
        frame.AddField(TermDefinition.Common.Name, 20);
        frame.AddSwitch(TermDefinition.DungeonTipsDialog.Suppression, SoundEffects.SystemSelect);
        frame.AddHeading("Windows");
        var list = frame.AddList(static row => new KitRow(row)).View;
        Show(() => (KitGame)DataContext!, game =>
        {
            this.SetDataBagValue(game.Dialogs);
            var windows = KitWindow.CreateAll(game);
            list.DataContext = windows;
            if (Array.Find(windows, window => window.Name == game.FirstWindow) is { } first)
            {
                Open(first);
            }
        });
        list.ItemClicked.Subscribe<KitWindow>(Open);
        var buttons = frame.AddButtonRow();
        buttons.Add(TermDefinition.Common.Throw, GamePad.ButtonType.RB, static () => { });
        buttons.Add(TermDefinition.Common.Equipment, GamePad.ButtonType.RT, static () => { }, ButtonLook.Golden);
        _leave = buttons.Add(TermDefinition.Common.GoBackTitle, GamePad.ButtonType.Start, static () => { }, ButtonLook.Red);
    }

    public Task<ViewEventPattern> LeaveAsync(CancellationToken ct) => _leave.Click.ToFirstTask(ct);

    private void Open(KitWindow window) => FireAndForget(this.GetDataBagValue<DialogGroup>().ShowAsync(window.CreateModel()));
}

using GeneratedCommon.Data;
using PvCommon.ComponentModel;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>The expedition that is under way.</summary>
public sealed partial class ExpeditionProgressDialogModel(CurrentExpedition expedition, TimeProvider clock) : DisposeOnDetachingBindableBase
{
    /// <summary>What is left of its time; negative once the member is back.</summary>
    [BindableProperty] public partial TimeSpan ReminderTime { get; private set; }

    public string ExpeditionName => expedition.ExpeditionMaster!.Name;

    public int ImageId => expedition.ExpeditionMaster!.ImageId;

    public ExpeditionCharacter ExpeditionCharacter => expedition.Character;

    protected override void OnFirstAttaching()
    {
        base.OnFirstAttaching();
        AddIntervalUpdate(() => ReminderTime = expedition.GetRemainingTime(clock), TimeSpan.FromSeconds(1));
    }
}

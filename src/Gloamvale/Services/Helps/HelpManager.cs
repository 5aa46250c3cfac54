using GeneratedCommon.Common;
using Pelvane.Gloamvale.Pages.Dungeon;
using TaskNavigation.Navigation;

namespace Pelvane.Gloamvale;

/// <summary>
/// Explains the game: a help has a story scene, a page of advice or both, and the player sees each once, unless the help says
/// otherwise. A help waits for those that were asked for before it.
/// </summary>
/// <param name="dramaManager">Plays the scenes.</param>
/// <param name="dialogGroup">Shows the advice.</param>
/// <param name="getMaster">Asked each time, since a change of language replaces the tables.</param>
/// <param name="readDramaModel">Remembers the scenes.</param>
/// <param name="readTipsModel">Remembers the advice.</param>
/// <param name="page">Ends the helps of a page that is left. They stay unread then.</param>
public sealed class HelpManager(
    DramaManager dramaManager,
    DialogGroup dialogGroup,
    Func<MasterRepository> getMaster,
    ReadDramaModel readDramaModel,
    ReadTipsModel readTipsModel,
    IPageNavigationTokenGetter? page = null)
{
    /// <summary>Helps belong to no dungeon.</summary>
    private const int DungeonId = 0;

    private readonly TaskLine _helps = new();

    private CancellationToken PageToken => page?.GetPageNavigationToken() ?? default;

    /// <summary>Plays what the player hasn't seen of a help.</summary>
    public Task PlayHelpAsync(int helpId, int? characterMasterId = null) => PlayAsync(helpId, characterMasterId, isForced: false);

    /// <summary>Plays a help, seen or not.</summary>
    public Task ForcePlayHelpAsync(int helpId, int? characterMasterId = null) => PlayAsync(helpId, characterMasterId, isForced: true);

    /// <summary>Shows the advice of a help until the player says that it has been enough. False when the player steps back from it.</summary>
    public async Task<bool> PlaySuppressibleTipsAsync(int helpId, bool isCancellable)
    {
        if (getMaster().GetHelp(helpId)?.TipsMaster is not { } tips || readTipsModel.IsRead(DungeonId, tips.Id))
        {
            return true;
        }

        var answer = await dialogGroup.ShowAsync<bool?>(new DungeonTipsDialogModel(tips, isSuppressible: true, isCancellable), PageToken);
        if (answer is true)
        {
            readTipsModel.SetTipsAsRead(DungeonId, tips.Id);
        }

        return answer is not null;
    }

    /// <summary>Whether playing the help would show anything.</summary>
    public bool ExistsHelp(int helpId) =>
        getMaster().GetHelp(helpId) is { } help && (IsDramaDue(help, null, isForced: false) || IsTipsDue(help, isForced: false));

    private Task PlayAsync(int helpId, int? characterMasterId, bool isForced)
    {
        var ct = PageToken;
        return _helps.RunAsync(() => PlayNowAsync(helpId, characterMasterId, isForced, ct));
    }

    private async Task PlayNowAsync(int helpId, int? characterMasterId, bool isForced, CancellationToken ct)
    {
        ct.ThrowIfCancellationRequested();
        if (getMaster().GetHelp(helpId) is not { } help)
        {
            return;
        }

        if (IsDramaDue(help, characterMasterId, isForced))
        {
            var dramaId = help.DramaMasterId!.Value;
            await dramaManager.Play(DramaCategory.Help, dramaId, characterMasterId, ct);
            ct.ThrowIfCancellationRequested();
            readDramaModel.SetDramaAsRead(DramaCategory.Help, dramaId, characterMasterId ?? 0);
        }

        if (IsTipsDue(help, isForced))
        {
            await dialogGroup.ShowAsync(new DungeonTipsDialogModel(help.TipsMaster!), ct);
            readTipsModel.SetTipsAsRead(DungeonId, help.TipsMaster!.Id);
        }
    }

    private bool IsDramaDue(HelpMaster help, int? characterMasterId, bool isForced) =>
        help.DramaMasterId is { } id && (isForced || help.IsRepeat || readDramaModel.IsUnread(DramaCategory.Help, id, characterMasterId));

    private bool IsTipsDue(HelpMaster help, bool isForced) =>
        help.TipsMaster is { } tips && (isForced || help.IsRepeat || readTipsModel.IsUnread(DungeonId, tips.Id));
}

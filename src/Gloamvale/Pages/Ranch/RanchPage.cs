/*
 * Runs a visit to the field: it lets out monsters and rancher for its model and reports through
 * two tasks how the visit ends. The binding in the constructor leads to LetOut, which clears the
 * field and fills it anew. Tabs, the D-pad and a saved edit of the favourites meet in
 * ChangeEnemyType, which completes a task instead of swapping the monsters in place. The list of
 * figure buttons is shared: each new button joins it, and LateUpdate sorts by it.
 */
using System.Collections;
using GeneratedCommon.Common;
using PvCommon.UI.Controls;
using TaskNavigation.Behaviours;

namespace Pelvane.Gloamvale.Pages.Ranch;

/// <summary>The field where tamed monsters live, one kind at a time.</summary>
public sealed partial class RanchPage : PageViewBase, INonrecyclablePage, IDialogUser, IDramaConsumer, IAudioConsumer
{
    private const int HelpId = 2100;

    private readonly TaskCompletionSource<RanchEnemyType> _pageChange = new();
    private readonly TaskCompletionSource _return = new();
    private readonly List<FigureButton> _figureButtons = [];
    private QuarnObject? _meadow;
    private Rancher? _rancher;
    private RanchPageCharacter? _current;
    /// <summary>
    /// Set when LoadedIterator begins, before the help is played. Until then the D-pad steps are
    /// not tied to a tab's button, provided there is a model.
    /// </summary>
    private bool _isUncovered;

    public override bool HasFadeIn => false;

    protected override IEnumerator? LoadedIterator
    {
        get
        {
            _isUncovered = true;
            yield return this.RequireDataBagValue<HelpManager>().PlayHelpAsync(HelpId);
        }
    }

    private RanchPageModel Model => (RanchPageModel)DataContext!;

    /// <summary>Ends when the player wants to go back.</summary>
    public Task AwaitReturn(CancellationToken ct) => _return.Task.WaitAsync(ct);

    /// <summary>Ends when the player wants to see other monsters.</summary>
    public Task<RanchEnemyType> AwaitPageChange(CancellationToken ct) => _pageChange.Task.WaitAsync(ct);

    protected override void StartInternal()
    {
        base.StartInternal();
        var gamePad = this.RequireDataBagValue<GamePadController>();
        BindStep(GamePad.DPadButtonType.Right, 1);
        BindStep(GamePad.DPadButtonType.Left, -1);

        // Whoever goes past several tabs doesn't wait until each of them can be seen.
        void BindStep(GamePad.DPadButtonType way, int step) => gamePad.ButtonDown(
            new GamePad.DPadButton(way),
            () => _isUncovered || DataContext is null ? _enemyTypeTabs[0].Button.UIButton : null,
            () => ChangeEnemyType(AddRanchEnemyType(step))).AddTo(Disposables);
    }

    protected override void LateUpdate()
    {
        // Where figures overlap, a click meets the one in front. Keys can only press a button that nothing covers.
        var selected = Object.World.Events is { IsNavigating: true } events ? events.Selected : null;
        // Sorts from back to front. Places at Y 130 and Y -20 get the keys -130 and 20, so the
        // lower figure comes last and lies on top. While the player navigates by keys, the
        // selected button gets the greatest key and covers the rest.
        foreach (var (index, button) in _figureButtons.OrderBy(button => button.Object == selected ? float.MaxValue : -button.Place.Y).Index())
        {
            button.Transform.SiblingIndex = index;
        }
    }

    protected override void OnDestroyInternal()
    {
        ClearField();
        base.OnDestroyInternal();
    }

    private void LetOut(RanchPageModel model)
    {
        ClearField();
        _meadow = Backdrop.Create("ranch", model.HomeModel.IsDay);
        // Copied into an array because the same monsters are needed again later, when a click
        // opens their gallery pages.
        GalleryMasterEnemy[] entries = [.. model.GetTameEnemies()];
        _current = new RanchPageCharacter(entries, this, _meadow.Transform, _cover, AddButton, id => ShowEnemyGalleryDialogAsync(entries, id));
        _rancher = new Rancher(this, _meadow.Transform, AddButton(nameof(Rancher)), TalkAsync);
        // The rancher's button is added even when no monster is let out, so there is a first entry
        // to select.
        _figureButtons[0].Select();

        FigureButton AddButton(string name) => FigureButton.Add(_enemyContainer, name, _figureButtons);
    }

    /// <summary>
    /// Also runs before anything has been let out, hence the null checks. The figures go before the
    /// meadow, whose transform holds their sprites.
    /// </summary>
    private void ClearField()
    {
        _current?.Dispose();
        _rancher?.Dispose();
        _meadow?.Destroy();
        _figureButtons.Clear();
    }

    /// <summary>
    /// Only the first choice counts; once the task has its result, further calls change nothing.
    /// </summary>
    private void ChangeEnemyType(RanchEnemyType type) => _pageChange.TrySetResult(type);

    private RanchEnemyType AddRanchEnemyType(int step) =>
        (RanchEnemyType)(((int)Model.RanchEnemyType + step + _enemyTypeTabs.Length) % _enemyTypeTabs.Length);

    private Task TalkAsync() => Model.NextRancherDramaId() is { } id ? this.PlayDrama(DramaCategory.Rancher, id, CancellationToken.None) : Task.CompletedTask;

    private Task ShowEnemyGalleryDialogAsync(GalleryMasterEnemy[] entries, int enemyMasterId)
    {
        var pages = Model.CreateContentModels(entries);
        // The pages are sorted by the collection's order, not as the entries are, so the position
        // must be looked up. If the id isn't found, -1 becomes 0 and the first page opens.
        var index = Array.FindIndex(pages, page => page.EnemyAchievement.EnemyMasterId == enemyMasterId);
        return this.GetDialogGroup().ShowAsync(this.Dialogs.CreateEnemyGalleryDetail(Math.Max(index, 0), pages), NavigationToken);
    }

    private async Task EditFavoritesAsync()
    {
        if (await this.GetDialogGroup().ShowAsync<bool>(this.Dialogs.CreateFavoriteMonsters(), NavigationToken))
        {
            // Goes ahead even if the favourites are already shown, since the field must be filled
            // from the new list.
            ChangeEnemyType(RanchEnemyType.Favorite);
        }
    }
}

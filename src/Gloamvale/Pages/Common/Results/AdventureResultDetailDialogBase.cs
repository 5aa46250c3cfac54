using System.Globalization;
using GeneratedCommon.Tasks;
using InGame;
using PvCommon;

namespace Pelvane.Gloamvale;

/// <summary>Lays out a finished run: the character, what became of it, and every number.</summary>
public abstract class AdventureResultDetailDialogBase<TModel> : ResultDialogBase<TModel, AdventureResultDetailDialogResult>
    where TModel : AdventureResultDetailDialogModelBase
{
    private const float PictureSize = 208;
    private const float CountingSeconds = 0.8f;

    private readonly DialogFrame _frame;
    private readonly RenderCharacterView _character;
    private readonly Text _place;
    private readonly Text _reason;
    private readonly Text _score;
    private readonly ValueTable _numbers;
    private readonly ValueTable _equipment;

    protected AdventureResultDetailDialogBase(DialogFrame frame)
    {
        _frame = frame;
        var head = frame.Body.AddChild("Head", new RectTransform(), new HorizontalLayoutGroup { Spacing = 24 }).Object;
        _character = RenderCharacterView.AddTo(head, PictureSize);

        var texts = head.AddChild("Texts", new RectTransform(), new VerticalLayoutGroup { Spacing = 6, ChildAlignment = Alignment.MiddleLeft }).Object;
        texts.AddComponent(new LayoutElement { Width = new LayoutSize(0, 0, 1) });
        _place = texts.AddChild("Place", new RectTransform(), new Text { FontSize = 34, IsBold = true, MostLines = 2 });
        _reason = texts.AddChild("Reason", new RectTransform(), new Text { Color = Palette.Muted, MostLines = 3 });
        _score = texts.AddChild("Score", new RectTransform(), new Text { FontSize = 44, IsBold = true, Color = Palette.Gold, MostLines = 1 });

        _numbers = frame.AddValues(columns: 2);
        _equipment = frame.AddValues();
        Trophies = new SealTrophies(frame);
        Show(() => Model, UpdateAdventureResult);
    }

    private protected SealTrophies Trophies { get; }

    private void UpdateAdventureResult(TModel model)
    {
        var result = model.AdventureResult;
        _frame.IsTriumph = result.ResultType == DungeonResultType.GameClear;
        _frame.Title = TermDefinition.AdventureResultDetailDialog.Title;
        _character.DataContext = model.CharacterRenderViewModel;
        _place.Content = result.ResultContent.Split('\n')[0].TrimEnd('\r');
        _reason.Content = model.DeathReason;
        TaskHelper.StartCoroutine(CAction.Ease(EaseType.OutCubic, CountingSeconds, 0, 1, ShowScore), _character.CancelOnDestroy).FireAndForget();

        _numbers.Add(TermDefinition.AdventureResultDetailDialog.Level, $"{result.Level}");
        _numbers.Add(TermDefinition.AdventureResultDetailDialog.HP, $"{result.MaxHp}");
        _numbers.Add(
            TermDefinition.AdventureResultDetailDialog.Power,
            string.Format(CultureInfo.InvariantCulture, TermDefinition.AdventureResultDetailDialog.PowerFormat, result.Power, result.MaxPower));
        _numbers.Add(TermDefinition.Common.ExperiencePoint, $"{result.Exp}");
        _numbers.Add(TermDefinition.Common.NumberOfTurns, $"{result.ElapsedTurns}");
        _numbers.Add(TermDefinition.Common.ElapsedTime, TimeSpan.FromSeconds(result.ElapsedSeconds).FormatDigital());
        _numbers.AddWide(TermDefinition.AdventureResultDetailDialog.AcquiredGold, $"{result.Gold}");
        _numbers.AddWide(
            TermDefinition.AdventureResultDetailDialog.StartFloor,
            $"{model.StartFloor}F{(result.IsStartFromCheckpoint ? $" ({TermDefinition.Common.Checkpoint})" : "")}");
        _numbers.AddWide(TermDefinition.Common.Boost, model.BoostAbilityText);

        _equipment.Add(TermDefinition.AdventureResultDetailDialog.Weapon, GetName(result.Weapon));
        _equipment.Add(TermDefinition.AdventureResultDetailDialog.Shield, GetName(result.Shield));
        _equipment.Add(TermDefinition.AdventureResultDetailDialog.Accessory, GetName(result.Accessory));
        _equipment.Add(TermDefinition.Common.Headgear, result.HeadgearItemMaster?.GetDisplayName(0) ?? TermDefinition.Common.None);
        Trophies.Set(result.Sealed);

        void ShowScore(float share) =>
            _score.Content = $"<size=26>{TermDefinition.Common.Score}</size> {(int)(result.Score * (double)share)}";
    }

    private static string GetName(RewardItem? item) => item is { ItemMaster: not null } ? item.GetDisplayName() : TermDefinition.Common.None;
}

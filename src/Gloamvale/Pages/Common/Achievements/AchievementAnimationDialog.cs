using Pelvane.Gloamvale.ResourceModel;
using PvCommon;

namespace Pelvane.Gloamvale;

/// <summary>Hands out the marks that a run has earned, one after the other, and closes by itself.</summary>
public sealed class AchievementAnimationDialog : DialogBase<AchievementAnimationDialogModel>, IAudioConsumer
{
    private readonly DialogFrame _frame;

    public AchievementAnimationDialog(DialogFrame frame)
    {
        _frame = frame;
        frame.IsTriumph = true;
        frame.Title = TermDefinition.DungeonDetailDialog.Achieved_True;
        Show(() => Model, model => FireAndForget(PlayAsync(model)));
    }

    /// <summary>Shows the marks, and ends when the player has had time to see the last one.</summary>
    public async Task StartAnimationAsync(AchievementAnimationDialogModel model)
    {
        var earned = new List<AchievementMark>();
        foreach (var (type, wasEarned) in model.PrevAchievement)
        {
            var isEarned = model.NowAchievement.GetValueOrDefault(type);
            var row = _frame.Body.AddChild("Row", new RectTransform(), new HorizontalLayoutGroup
            {
                Spacing = 20,
                ChildAlignment = Alignment.MiddleLeft,
                FillsAcross = false,
            }).Object;
            var mark = AchievementMark.Add(row, wasEarned && isEarned);
            row.AddChild("Text", new RectTransform(), new Text
            {
                Content = type.Format(model.DungeonType),
                FontSize = 30,
                IsBold = isEarned,
                Color = isEarned ? Palette.Text : Palette.Muted,
                MostLines = 2,
            });
            if (isEarned && !wasEarned)
            {
                earned.Add(mark);
            }
        }

        await TaskHelper.Delay(0.5f, this);
        foreach (var mark in earned)
        {
            mark.Drop();
            await TaskHelper.Delay(0.1f, this);
            this.Play(SoundEffects.EffectGoodness2);
            await TaskHelper.Delay(0.5f, this);
        }

        await TaskHelper.Delay(2, this);
    }

    private async Task PlayAsync(AchievementAnimationDialogModel model)
    {
        await StartAnimationAsync(model);
        Close();
    }
}

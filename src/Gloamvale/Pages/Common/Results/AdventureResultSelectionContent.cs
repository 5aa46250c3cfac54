/*
 * Shows a finished run as a button in a list, with its hero, medal, score or time, age, outcome
 * and signs. The constructor creates the parts in the given frame and binds each to the model.
 * Time attacks show their clear time in place of a score, which the static helpers decide from the
 * model's flags.
 */
using PvCommon;

namespace Pelvane.Gloamvale;

public sealed class AdventureResultSelectionContent : CommonButton<AdventureResultSelectionContentModel>
{
    private static readonly Color[] Medals = [Palette.Gold, Color.FromRgb(0xC8D0E4), Color.FromRgb(0xD08A50)];
    private static readonly Color Grey = new(0.5f, 0.5f, 0.5f);

    public AdventureResultSelectionContent(RowFrame frame)
    {
        var picture = frame.Picture;
        var (medal, place) = AddMedal(frame.Slot);
        // The parent is switched rather than the text, so that the whole badge goes and not just
        // its word.
        var isNew = frame.AddBadge("NEW").Object.Parent!;
        var isProtected = frame.AddSign("Images/UI/icon_lock");
        Show(() => Model.CharacterImageId, picture.SetHeaderCharacterImage);
        // Rank 0 hides the medal. Ranks 1 to 3 take Medals[0] to Medals[2], and rank 4 or later
        // has the plain panel colour with a light number.
        Show(() => Model.Rank, rank =>
        {
            medal.Object.ActiveSelf = rank > 0;
            medal.Color = rank is >= 1 and <= 3 ? Medals[rank - 1] : Palette.Panel;
            place.Color = rank is >= 1 and <= 3 ? Palette.Outline : Palette.Text;
            place.Content = $"{rank}";
        });
        Show(() => $"{Small(GetScoreLabel(Model))} {FormatScore(Model)}  {Small(Model.ElapsedTime)}", frame.Label);
        Show(() => Model.IsTimeAttack && !Model.IsGameClear ? Grey : Palette.Text, color => frame.Label.Color = color);
        Show(() => Model.ResultContent, frame.AddWrappingNote());
        Show(() => Model.IsNew, isShown => isNew.ActiveSelf = isShown);
        Show(() => Model.IsProtected, isShown => isProtected.Object.ActiveSelf = isShown);
    }

    private static string Small(string text) => $"<size=20>{text.ToRichText(Palette.Muted)}</size>";

    private static string GetScoreLabel(AdventureResultSelectionContentModel model) =>
        model.IsTimeAttack ? TermDefinition.AdventureResultSelectionContent.ScoreLabel : TermDefinition.Common.Score;

    /// <summary>
    /// The order of the cases matters: the second is reached only by time attacks, and the last
    /// only by those that weren't cleared.
    /// </summary>
    private static string FormatScore(AdventureResultSelectionContentModel model) => model switch
    {
        { IsTimeAttack: false } => model.Score.ToSeparateString(),
        { IsGameClear: true } => model.Time.FormatDigital(),
        _ => "--:--",
    };

    private static (Panel Medal, Text Place) AddMedal(QuarnObject slot)
    {
        const float Size = 32;
        // A radius of half the size makes the square a circle.
        var medal = slot.AddChild("Medal", RectTransform.At(Alignment.UpperLeft, Size, Size, -4, 4), new Panel { LineColor = Palette.Outline, Radius = Size / 2, ReceivesPointer = false });
        var place = medal.Object.AddChild("Place", RectTransform.Fill(), new Text { FontSize = 20, IsBold = true, Alignment = Alignment.MiddleCenter, ReceivesPointer = false });
        return (medal, place);
    }
}

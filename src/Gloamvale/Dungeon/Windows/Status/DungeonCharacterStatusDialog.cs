using InGame;
using PvCommon;
using FaceType = Pelvane.Gloamvale.DramaActorExtensions.FaceType;
using Terms = Pelvane.Gloamvale.TermDefinition.DungeonCharacterStatusDialog;

namespace Pelvane.Gloamvale.Pages.Dungeon;

/// <summary>Shows how the player is doing.</summary>
public sealed class DungeonCharacterStatusDialog : DialogBase<DungeonCharacterStatusDialogModel>
{
    private const float HeadSize = 132;

    private static readonly Color Weakened = new(1, 0.5f, 0);

    public DungeonCharacterStatusDialog(DialogFrame frame)
    {
        frame.Title = Terms.Title;
        AddHeader(frame);

        var equipment = frame.AddValues();
        Show(() => Model.Weapon, equipment.Add(Terms.Weapon));
        Show(() => Model.Shield, equipment.Add(Terms.Shield));
        Show(() => Model.Accessory, equipment.Add(Terms.Accessory));
        Show(() => Model.Arrow, equipment.Add(Terms.Arrow));
        Show(() => Model.Headgear, equipment.Add(TermDefinition.Common.Headgear));

        var values = frame.AddValues(columns: 2);
        Show(() => Model.Offense.ToSeparateString(), values.Add(Terms.Attack));
        Show(() => Model.Defense.ToSeparateString(), values.Add(Terms.Defense));
        Show(() => Model.Exp.ToSeparateString(), values.Add(Terms.ExperiencePoint));
        Show(() => Model.NextExp.ToSeparateString(), values.Add(Terms.TillNextLevelExperience));
        Show(() => Model.ElapsedTurns.ToSeparateString(), values.Add(TermDefinition.Common.NumberOfTurns));
        var time = values.Add(TermDefinition.Common.ElapsedTime);
        Show(() => Model, model => AddIntervalUpdateForDataContext(() => time.Content = model.ElapsedTime.FormatDigital(), TimeSpan.FromSeconds(1)));
        var power = values.AddWide(Terms.Power);
        Show(() => Model.Power, value =>
        {
            power.Content = value.Format();
            power.Color = value.Top == value.Bottom ? Palette.Text : Weakened;
        });
        Show(() => Model.BoostAbility, values.AddWide(TermDefinition.Common.Boost));
        frame.AddCloseButton(Close, look: ButtonLook.Golden);
    }

    private void AddHeader(DialogFrame frame)
    {
        var header = frame.Body.AddChild("Header", new RectTransform(), new HorizontalLayoutGroup
        {
            Spacing = 24,
            ChildAlignment = Alignment.MiddleLeft,
            FillsAcross = false,
        }).Object;
        var portrait = ActorHead.AddTo(header, HeadSize);
        Show(() => Model, model => portrait.Show(model.ActorPath, GetFace(model.Player)));

        var texts = header.AddChild("Texts", new RectTransform(), new VerticalLayoutGroup { Spacing = 4 }).Object;
        Show(() => Model.Player.Name, texts.AddChild("Name", new RectTransform(), new Text { FontSize = 36, IsBold = true }));
        Show(() => $"Lv {Model.Player.LevelValue}", texts.AddChild("Level", new RectTransform(), new Text { Color = Palette.Gold, IsBold = true }));
    }

    private static FaceType GetFace(Player player) => player switch
    {
        _ when player.Hp == player.MaxHp && player.Satiety == player.MaxSatiety => FaceType.Happiness,
        { IsAlertHp: true, IsAlertSatiety: true } => FaceType.Cry,
        { IsAlertHp: true } => FaceType.Pain,
        { IsAlertSatiety: true } => FaceType.Puzzle,
        _ => FaceType.None,
    };
}

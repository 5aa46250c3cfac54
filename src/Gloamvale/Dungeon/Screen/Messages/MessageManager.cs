using System.Globalization;
using System.Text.RegularExpressions;
using static Pelvane.Gloamvale.TermDefinition;

namespace InGame;

/// <summary>Tells the player what happens, and remembers the latest of it.</summary>
public sealed partial class MessageManager(MainSystem sys, DungeonMessageView view)
{
    private const int Full = 100;

    private readonly Queue<string[]> _messages = [];
    private readonly int _messageHistoryCount = sys.DungeonSettingMaster.MessageHistoryCount;

    /// <summary>The article of a name that stands within a sentence.</summary>
    [GeneratedRegex(@"(?<=[\w,] )The(?= \p{Lu})")]
    private static partial Regex InnerArticle { get; }

    /// <summary>The latest messages, oldest first, each as its lines.</summary>
    public IReadOnlyCollection<string[]> Messages => _messages;

    /// <summary>Whether messages still wait to be shown.</summary>
    public bool HasNextMessage => view.HasNextMessage;

    public static string MessageDamage(int damage) => Colored(damage, ColorConstants.DamageColor);

    public static string MessageAttack(int damage) => Colored(damage, ColorConstants.AttackColor);

    public static string MessageHeal(int value) => Colored(value, ColorConstants.HealColor);

    public static string MessageExp(int value) => Colored(value, ColorConstants.ExpColor);

    public static string MessagePositive(int value) => Colored(value, ColorConstants.PositiveColor);

    public static string MessageTrap(FieldTrap trap) => trap.Name.ToRichText(ColorConstants.TrapColor);

    public static string MessageStatus(StatusType statusType) =>
        statusType.GetDisplayName().ToRichText(ColorConstants.StatusColor);

    public static string MessageSystem(string text) => text.ToRichText(ColorConstants.SystemMessageColor);

    public static string MessageItemName(DungeonItem item) => item.DisplayNameWithColor;

    public void Message(string text)
    {
        var lines = InnerArticle.Replace(text, "the").SplitLines();
        view.Enqueue(lines);
        while (_messages.Count > 0 && _messages.Count >= _messageHistoryCount)
        {
            _messages.Dequeue();
        }

        _messages.Enqueue(lines);
    }

    public void UseItem(DungeonItem item) => Message(
        item.Type switch
        {
            ItemCategoryType.Food => DungeonPage.UseFoodFormat,
            ItemCategoryType.Magic => DungeonPage.UseMagicFormat,
            ItemCategoryType.Wand => DungeonPage.UseWandFormat,
            ItemCategoryType.Gold or ItemCategoryType.Crystal => DungeonPage.UseGoldFormat,
            _ => DungeonPage.UsePotionFormat,
        },
        item.DisplayNameWithColor);

    public void ThrowItem(DungeonItem item) => Message(DungeonPage.PlayerThrowItemFormat, item.DisplayNameWithColor);

    public void PickUpItem(DungeonItem item)
    {
        if (item.IsGold)
        {
            Message(DungeonPage.PickUpGoldFormat, item.Value);
        }
        else
        {
            Message(DungeonPage.PickUpItemFormat, item.DisplayNameWithColor);
        }
    }

    public void EquipItem(DungeonItem item, EquipResult result)
    {
        switch (result)
        {
            case EquipResult.Equipped:
                Message(DungeonPage.EquipFormat, item.DisplayNameWithColor);
                break;
            case EquipResult.Removed:
                Message(DungeonPage.UnequipFormat, item.DisplayNameWithColor);
                break;
            case EquipResult.EquippedCursed:
                Message(DungeonPage.EquipCursedFormat, item.DisplayNameWithColor);
                break;
            case EquipResult.CannotRemoveForCursed:
                CursedEquipmentItemAction();
                break;
        }
    }

    public void CursedEquipmentItemAction() => Message(DungeonPage.CanNotRemoveEquipmentBecauseCursed);

    public void IdentifyItem(string alias, DungeonItem item) => IdentifyItem(alias, item.DisplayNameWithColor);

    public void IdentifyItem(string alias, string trueName) => Message(DungeonPage.IdentifyMessageFormat, alias, trueName);

    /// <param name="satiety">What is reached by eating.</param>
    /// <param name="maxSatiety">It can be raised beyond the usual hundred.</param>
    public void EatFood(int satiety, int maxSatiety = Full) =>
        Message(satiety >= maxSatiety ? DungeonPage.SatietyFilled : DungeonPage.SatietyUp);

    public void DieEnemy(CharacterBase enemy, int exp)
    {
        if (exp < 1)
        {
            Message(DungeonPage.DefeatMonsterNoExpMessageFormat, enemy.Name);
        }
        else
        {
            Message(DungeonPage.DefeatMonsterMessageFormat, enemy.Name, MessageExp(exp));
        }
    }

    /// <summary>Reports a blow.</summary>
    public void Damage(CharacterBase? from, CharacterBase? to, int damage, bool isCritical)
    {
        if (isCritical)
        {
            Message(DungeonPage.DealCriticalDamegeToMessageFormat, from?.Name, to?.Name, MessageAttack(damage));
        }
        else if (from is Player || (from is Enemy && to is Enemy))
        {
            Message(DungeonPage.DealDamegeToMessageFormat, from.Name, to?.Name, MessageAttack(damage));
        }
        else if (from is Enemy && to is Player)
        {
            if (to.TakesNoDamage)
            {
                Message(DungeonPage.NoDamageFromMessageFormat, to.Name);
            }
            else
            {
                Message(DungeonPage.TakeDamegeFromMessageFormat, from.Name, MessageDamage(damage));
            }
        }
    }

    /// <summary>Reports damage that no blow has done.</summary>
    public void Damage(CharacterBase target, int damage)
    {
        if (target is Player { TakesNoDamage: true })
        {
            Message(DungeonPage.NoDamageFromMessageFormat, target.Name);
        }
        else
        {
            Message(DungeonPage.TakeDamegeMessageFormat, target.Name, MessageDamage(damage));
        }
    }

    public void PersistentPoison(CharacterBase target, int damage)
    {
        if (target is Player { TakesNoDamage: true })
        {
            Message(DungeonPage.NoPoisonDamageFromMessageFormat, target.Name);
        }
        else if (target is Player)
        {
            Message(DungeonPage.PersistentPoisonMessageFormatForPlayer, target.Name, MessageDamage(damage));
        }
        else
        {
            Message(DungeonPage.PersistentPoisonMessageFormat, target.Name, MessageAttack(damage));
        }
    }

    public void RecoverStatus(StatusType statusType) => Message(DungeonPage.RecoverStatusMessageFormat, MessageStatus(statusType));

    public void SwapHp(CharacterBase from, CharacterBase to) => Message(DungeonPage.SwapHpMessageFormat, from.Name, to.Name);

    public void Cure(CharacterBase target, int value) => Message(DungeonPage.SkillHpUpFormat, target.Name, MessageHeal(value));

    public void HalveHp(CharacterBase target) => Message(DungeonPage.HalveHpMessageFormat, target.Name);

    public void Miss(CharacterBase attacker) => Message(DungeonPage.MissAttackFormat, attacker.Name);

    public void Steal(CharacterBase target, DungeonItem item) =>
        Message(DungeonPage.SkillStealItemFormat, target.Name, item.DisplayNameWithColor);

    public void RemoveCurse(string itemName) => Message(DungeonPage.RemoveCurseMessageFormat, itemName);

    private static string Colored(int value, string color) =>
        value.ToString(CultureInfo.InvariantCulture).ToRichText(color);

    private void Message(string format, params object?[] args) => Message(string.Format(CultureInfo.InvariantCulture, format, args));
}

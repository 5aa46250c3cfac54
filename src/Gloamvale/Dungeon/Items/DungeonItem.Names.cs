namespace InGame;

/// <summary>What the player knows about an item.</summary>
public sealed partial class DungeonItem
{
    private string _alias = "";

    public ItemIdentificationState IdentificationState { get; private set; }

    /// <summary>Whether the player still has something to find out. Of known wands and rings, it is the uses and the curse.</summary>
    public bool IsUnidentified => IdentificationState switch
    {
        ItemIdentificationState.Unidentified => true,
        ItemIdentificationState.IdentifiedIndirectly => IsWand || IsAccessory,
        _ => false,
    };

    /// <summary>What an unknown item is called.</summary>
    public string Alias => _alias;

    public string TrueName => Master.GetDisplayName(Value);

    public string TrueNameColor => ToItem().GetFontColor();

    public string TrueNameWithColor => Master.GetDisplayNameWithColor(Value, TrueNameColor);

    public string NameColor => IsUnidentified ? ColorConstants.UnidentifiedColor : TrueNameColor;

    /// <summary>The item's name as far as the player knows it.</summary>
    public string DisplayNameWithColor => IdentificationState switch
    {
        ItemIdentificationState.Unidentified => Alias.ToRichText(NameColor),
        ItemIdentificationState.IdentifiedIndirectly when IsUnidentified => Master.Name.ToRichText(NameColor),
        _ => TrueNameWithColor,
    };

    public string Desc => IdentificationState == ItemIdentificationState.Unidentified && AliasMaker.IsAliasItemType(Type)
        ? TermDefinition.Common.Unidentified
        : Master.Description;

    public void SetUnidentified(ItemIdentificationState state, AliasMaker aliasMaker)
    {
        IdentificationState = state;
        _alias = aliasMaker.GetAlias(Master);
    }

    /// <summary>The player sees what this very item is.</summary>
    public void IdentifyDirectly() => IdentificationState = ItemIdentificationState.IdentifiedDirectly;

    /// <summary>The player knows its kind from another item.</summary>
    public void IdentifyIndirectly()
    {
        if (IdentificationState != ItemIdentificationState.IdentifiedDirectly)
        {
            IdentificationState = ItemIdentificationState.IdentifiedIndirectly;
        }
    }

    public Item ToItem() => new(Id, MasterId, Value, BonusAbility, IsCursed);
}

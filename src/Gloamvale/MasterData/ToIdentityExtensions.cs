namespace PvCommon.Inventories;

/// <summary>Makes the keys of records that an enumeration identifies.</summary>
public static class ToIdentityExtensions
{
    public static Identity ToIdentity(this AbilityType value) => new((long)value);

    public static Identity ToIdentity(this ItemCategoryType value) => new((long)value);

    public static Identity ToIdentity(this LanguageCode value) => new((long)value);

    public static Identity ToIdentity(this SkillType value) => new((long)value);

    public static Identity ToIdentity(this AbilityType? value) => new((long?)value);

    public static Identity ToIdentity(this ItemCategoryType? value) => new((long?)value);

    public static Identity ToIdentity(this LanguageCode? value) => new((long?)value);

    public static Identity ToIdentity(this SkillType? value) => new((long?)value);
}

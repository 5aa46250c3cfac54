/*
 * Holds one version string for each of the 27 master tables, reachable by property, by field
 * number or by record type. Latest, Equals and GetHashCode walk the field numbers from 0 to
 * FieldCount - 1 with Get and Set, while GetVersion finds a property by its name.
 */
using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>The version of each master table, as whoever delivers the tables names it.</summary>
[Record]
public sealed partial class MasterVersion : IEquatable<MasterVersion>
{
    /// <summary>
    /// Must be one more than the highest field number, now 26. If a field is added without raising
    /// it, Latest leaves that field unset and comparisons overlook it.
    /// </summary>
    private const int FieldCount = 27;

    /// <summary>A new record that asks for the newest tables.</summary>
    public static MasterVersion Latest
    {
        get
        {
            var versions = new MasterVersion();
            for (var i = 0; i < FieldCount; i++)
            {
                versions.Set(i, "");
            }

            return versions;
        }
    }

    /// <summary>
    /// These names matter to GetVersion, which cuts "Master" off the record type's name: ItemMaster
    /// reads Item. Without a public property of that name, it fails with a NullReferenceException.
    /// </summary>
    [Field(0)] public string? Drama { get; set; }

    [Field(1)] public string? Dungeon { get; set; }

    [Field(2)] public string? EnemyDropItem { get; set; }

    [Field(3)] public string? Enemy { get; set; }

    [Field(4)] public string? FloorEnemy { get; set; }

    [Field(5)] public string? FloorItem { get; set; }

    [Field(6)] public string? Floor { get; set; }

    [Field(7)] public string? FloorSetting { get; set; }

    [Field(8)] public string? FloorTrap { get; set; }

    [Field(9)] public string? GameSetting { get; set; }

    [Field(10)] public string? ItemGuide { get; set; }

    [Field(11)] public string? Item { get; set; }

    [Field(12)] public string? PlayerExp { get; set; }

    [Field(13)] public string? Trap { get; set; }

    [Field(14)] public string? Character { get; set; }

    [Field(15)] public string? TermDefinition { get; set; }

    [Field(16)] public string? Expedition { get; set; }

    [Field(17)] public string? Product { get; set; }

    [Field(18)] public string? Language { get; set; }

    [Field(19)] public string? FixedFloor { get; set; }

    [Field(20)] public string? Alias { get; set; }

    [Field(21)] public string? Shop { get; set; }

    [Field(22)] public string? BonusAbilityLottery { get; set; }

    [Field(23)] public string? Tips { get; set; }

    [Field(24)] public string? Help { get; set; }

    [Field(25)] public string? Gift { get; set; }

    [Field(26)] public string? Gallery { get; set; }

    /// <summary>The version of the table of a record type.</summary>
    public string? GetVersion(Type recordType) => (string?)typeof(MasterVersion).GetProperty(recordType.Name[..^"Master".Length])!.GetValue(this);

    /// <summary>
    /// Two versions are equal when all 27 strings are; two nulls count as equal.
    /// </summary>
    public bool Equals(MasterVersion? other) =>
        other is not null && Enumerable.Range(0, FieldCount).All(i => Equals(Get(i), other.Get(i)));

    public override bool Equals(object? obj) => Equals(obj as MasterVersion);

    /// <summary>
    /// A null adds 0, and XOR ignores order, so two records with swapped versions share a hash and
    /// only Equals tells them apart. The hash follows the settable fields, so don't change a record
    /// while it is a dictionary key.
    /// </summary>
    public override int GetHashCode() => Enumerable.Range(0, FieldCount).Aggregate(0, (hash, i) => hash ^ (Get(i)?.GetHashCode() ?? 0));
}

/*
 * Tests what records offer beyond their own properties: access to fields by index, families and
 * kinds, identities, the handing down of a repository, type descriptions and deep copies. The Shop
 * samples serve as data because they combine a family, nested records and arrays with null
 * entries.
 */
using GeneratedCommon;
using GeneratedCommon.CommonTypes;
using GeneratedCommon.Drama;
using GeneratedCommon.Reflection;
using GeneratedCommon.Serialization;
using GeneratedCommon.Serialization.Binary;
using PvCommon.Inventories;

namespace PvCommon.Tests.Records;

public class RecordTests
{
    /// <summary>
    /// Indices 0 to 2 are the fields of ShopMaster and 3 to 6 those of ShopMasterGold. Setting
    /// index 7, past the last field, does nothing, and neither does giving a number to the string
    /// at 2. A long is narrowed to the int field, but a double is refused, and null for an int
    /// field throws.
    /// </summary>
    [Fact]
    public void AKindGivesAccessToItsFamilysFieldsAndItsOwn()
    {
        var shop = new ShopMasterGold();

        shop.Set(0, 7);
        shop.Set(3, SellingType.JustOnce);
        shop.Set(7, "ignored");
        shop.SetNumber(6, new(300L));
        shop.SetNumber(2, new(1));

        Assert.Equal([7, 0, null, SellingType.JustOnce, null, null, 300, null], Enumerable.Range(0, 8).Select(shop.Get));
        Assert.Equal(new Number(1), shop.GetNumber(3));
        Assert.True(shop.GetNumber(2).IsNull);
        Assert.Throws<InvalidCastException>(() => shop.Set(0, "text"));
        Assert.Throws<NullReferenceException>(() => shop.Set(0, null));
        Assert.Throws<InvalidCastException>(() => shop.SetNumber(0, new(1.5)));
    }

    /// <summary>
    /// An unknown kind is treated in two ways: New falls back to gold, while GetType throws
    /// NewerDataException. Field keys are case-sensitive.
    /// </summary>
    [Fact]
    public void AFamilyKnowsItsKinds()
    {
        var family = (MergedBaseTypeInfo)TypeRepository.Get(typeof(ShopMaster));

        Assert.IsType<ShopMasterGold>(ShopMaster.New((ShopMasterType)9));
        Assert.IsType<ShopMasterMedal>(ShopMaster.New(ShopMasterType.Medal));
        Assert.Equal(typeof(ShopMasterMedal), family.GetType(1).Type);
        Assert.Equal(2, family.GetType(0).GetField("memo")!.Index);
        Assert.Null(family.GetType(0).GetField("Memo"));
        Assert.True(family.GetType(0).IsChild);
        Assert.Throws<NewerDataException>(() => family.GetType(9));
    }

    /// <summary>
    /// An int key or an alias of int gives an int identity, but an enum key gives a long one, so
    /// JustOnce becomes 1L. The two are never equal for the same number, and IntComparer throws
    /// when they meet.
    /// </summary>
    [Fact]
    public void KeysFollowTheTypeOfTheirProperty()
    {
        Assert.Equal(new Identity(7), ((IIdentifiable)new ShopMasterMedal { Id = 7 }).Id);
        Assert.Equal(new Identity(8), ((IIdentifiable)(ItemId)8).Id);
        Assert.Equal(new Identity(1L), ((IIdentifiable)new Sign { Type = SellingType.JustOnce }).Id);
        Assert.NotEqual(new Identity(1), new Identity(1L));
        Assert.True(IdComparer.StringComparer.Compare(new("a"), new("b")) < 0);
        Assert.Throws<InvalidCastException>(() => IdComparer.IntComparer.Compare(new(1), new(1L)));
        Assert.Equal(SellingType.JustOnce, ((IWrapper<SellingType>)new Sign(SellingType.JustOnce)).Value);
    }

    /// <summary>
    /// With walks from the street through single records and arrays, passes over null entries and
    /// returns the object it was given. A record not yet reached throws when its Warehouse is read,
    /// and a null array comes back empty.
    /// </summary>
    [Fact]
    public void TheRepositoryReachesEveryRecordThatAsksForIt()
    {
        var gold = new ShopMasterGold { Item = new() };
        var medal = new ShopMasterMedal { Items = [null, new()] };
        var warehouse = new CachedWarehouse();

        var street = new Street(gold, [null, medal]).With(warehouse);

        Warehouse[] reached = [street.Warehouse, gold.Warehouse, gold.Item.Warehouse, medal.Warehouse, medal.Items[1]!.Warehouse];
        Assert.All(reached, found => Assert.Same(warehouse, found));
        Assert.Throws<InvalidOperationException>(() => new RewardItem().Warehouse);
        Assert.Empty(((Street[]?)null).With(warehouse));
    }

    /// <summary>
    /// Repeated lookups give the same description, and List and IEnumerable of a record are
    /// described as its array. Get throws for a type it does not know, where TryGet returns false.
    /// </summary>
    [Fact]
    public void TheRegistryDescribesWhatIsBuiltFromRecords()
    {
        Assert.Same(TypeRepository.Get(typeof(int?)), TypeRepository.Get(typeof(int?)));
        Assert.Equal(typeof(Item[]), TypeRepository.Get(typeof(List<Item>)).Type);
        Assert.Equal(typeof(Item[]), TypeRepository.Get(typeof(IEnumerable<Item>)).Type);
        Assert.Equal(new int[3], TypeRepository.Get(typeof(int[])).GetArray(3));
        Assert.True(TypeRepository.Get(typeof(Null)).IsEmptyType());
        Assert.Equal("type System.Version not found", Assert.Throws<ArgumentException>(() => TypeRepository.Get(typeof(Version))).Message);
        Assert.False(TypeRepository.TryGet(typeof(RecordTests), out _));

        var broken = Assert.Throws<InvalidOperationException>(() => TypeRepository.Get(typeof(Broken)));
        Assert.Equal("Type error: the Broken is not supported.", broken.Message);
        // The runtime wraps a failing static constructor in TypeInitializationException; the
        // registry must pass on the cause itself.
        Assert.IsType<NotSupportedException>(broken.InnerException);
    }

    /// <summary>
    /// Checks nested records for new instances, both directly and inside an array, and then the
    /// whole content by its serialized bytes. A type that is no record cannot be cloned.
    /// </summary>
    [Fact]
    public void ACopySharesNothingThatCanChange()
    {
        var source = new Street(new ShopMasterGold(1, 2, "a", SellingType.JustOnce, null, new(3, 4), 5), [null, new ShopMasterMedal(6, 7, null, [new(8, 9)])]);

        var copy = source.DeepClone()!;

        Assert.NotSame(source.Best, copy.Best);
        Assert.NotSame(((ShopMasterMedal)source.Shops![1]!).Items![0], ((ShopMasterMedal)copy.Shops![1]!).Items![0]);
        Assert.Equal(MessagePackSerializerFactory.Instance.SerializeToBytes(source), MessagePackSerializerFactory.Instance.SerializeToBytes(copy));
        Assert.Equal("A=, R=1, G=2, B=3", new Color(null, 1, 2, 3).DeepClone().ToString());
        Assert.Throws<InvalidOperationException>(() => Cloner.Clone((object)this));
    }

    /// <summary>
    /// The value 3 mirrors both ways, 1 does not mirror vertically, and null mirrors neither way.
    /// </summary>
    [Fact]
    public void MirroringIsASetOfFlags()
    {
        Assert.True(((SpriteEffects?)3).IsFlipHorizontally() && ((SpriteEffects?)3).IsFlipVertically());
        Assert.False(((SpriteEffects?)null).IsFlipHorizontally() || ((SpriteEffects?)1).IsFlipVertically());
    }

    private sealed class Broken
    {
        /// <summary>
        /// Runs when the registry first touches the type, which makes the lookup fail.
        /// </summary>
        static Broken() => throw new NotSupportedException();
    }
}

/*
 * Tests optional values, arrays of them, and the holder that contains either one or an array.
 * Presence is kept apart from the value, so a null can be present and an absent item can have a
 * default value. The texts show this: a present value stands in parentheses, an absent one prints
 * as nothing.
 */
namespace PvCommon.Tests.Base.Optionals;

public sealed class OptionalTests
{
    [Fact]
    public void ANullCanBePresent()
    {
        Optional<string?> present = (string?)null;
        Assert.Equal((true, null, "()"), (present.HasValue, present.Value, present.ToString()));

        var absent = Optional<int>.None;
        Assert.Equal((false, 0, ""), (absent.HasValue, absent.GetValueOrDefault(), absent.ToString()));
        Assert.Throws<NullReferenceException>(() => absent.Value);
    }

    [Fact]
    public void ADowncastChecksTheValue()
    {
        var text = new Optional<string>("a").Upcast<string, object>();
        Assert.Equal("a", text.Downcast<object, string>().Value);
        Assert.Throws<InvalidCastException>(() => text.Downcast<object, Version>());
        // There is no value to check, so even a cast between unlike types succeeds and stays
        // absent.
        Assert.False(Optional<object>.None.Downcast<object, int>().HasValue);

        OptionalArray<object> mixed = new Optional<object>[] { "a", Optional<object>.None };
        Assert.Equal("(a),", string.Join(",", mixed.Downcast<object, string>()));
        // The check happens in the call itself, before anything is enumerated.
        Assert.Throws<InvalidCastException>(() => mixed.Downcast<object, Version>());
    }

    [Fact]
    public void EveryItemOfALongArrayIsPresentOrAbsentByItself()
    {
        // Item 64 is the first beyond 64 flags; a flag found by index modulo 64 would confuse it
        // with item 0.
        var array = new OptionalArray<int>(65) { [64] = 5 };
        Assert.Equal((false, true), (array[0].HasValue, array[64].HasValue));
        // A plain array can't express absence, so converting with an absent item throws.
        Assert.Throws<NullReferenceException>(() => (int[])array);

        OptionalArray<int> full = new[] { 1, 2, 3 };
        var copy = full;
        // The copy shares its values with the original but not its presence flags. The value
        // becomes 0 in both, while the original still counts the item as present and can be
        // converted.
        copy[1] = Optional<int>.None;
        Assert.Equal([1, 0, 3], (int[])full);
        Assert.Equal("[3] (1), , (3)", new OptionalHolder<int>(copy).ToString());
    }

    [Fact]
    public void AnAnswerIsOneOptionalValueOrAnArrayOfThem()
    {
        Assert.False(default(OptionalHolder<int>).OptionalValue.HasValue);
        // A null passed as a value is present, unlike the default holder.
        Assert.True(new OptionalHolder<string>((string?)null).OptionalValue.HasValue);

        OptionalHolder<string> one = "a";
        Assert.Equal(("a", false, true), (one.Value, one.IsArray, one.OptionalArray.IsNull));

        OptionalHolder<string> many = new[] { "a" };
        // An array of one item remains an array and is not read as a single value.
        Assert.Throws<InvalidCastException>(() => many.OptionalValue);
        Assert.Same(many.Array, many.Upcast<string, object>().Value);
    }
}

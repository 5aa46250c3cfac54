/*
 * Turns nodes into the game's typed records for one language, noting mistakes instead of throwing,
 * so that one run can report many. Read chooses a method by the type of the field; records and
 * lists come back to it for their parts, with the key path growing on the way. A failed part comes
 * back as null, which leaves its field unset or drops it from its list. Records and texts are
 * entered in Places, where later checks look up their lines.
 */
using System.Collections;
using System.Reflection;
using System.Text;
using System.Text.Json;
using System.Text.RegularExpressions;
using GeneratedCommon;
using GeneratedCommon.Reflection;
using GeneratedCommon.Serialization.Json;
using Pelvane.Gloamvale;

namespace Gloamvale.Content.Tables;

/// <summary>Turns what authors wrote into records whose texts are in one language.</summary>
internal sealed partial class RecordReader(References references, LanguageCode language, Mistakes mistakes)
{
    private static readonly LanguageCode[] Languages = [.. Enum.GetValues<LanguageCode>().Where(code => code != LanguageCode.Undefined)];
    private static readonly NullabilityInfoContext Nullability = new();
    /// <summary>
    /// Filled once for each type by GetRequiredFields and shared by all readers. A Dictionary can't
    /// be written from several threads at once, so readers have to run one after another.
    /// </summary>
    private static readonly Dictionary<Type, HashSet<int>> RequiredFields = [];

    /// <summary>Where each record and each text was written.</summary>
    public Dictionary<object, Place> Places { get; } = new(ReferenceEqualityComparer.Instance);

    /// <summary>The record, or null with a mistake noted.</summary>
    public object? Read(Type recordType, Node node) => Read(TypeRepository.Get(recordType), node, "", null);

    /// <summary>
    /// The order of the arms matters. A list hands refersTo on to its elements, and names and texts
    /// are taken out before the reference arm, which is left with plain values such as ids.
    /// </summary>
    private object? Read(RecordTypeInfo info, Node node, string key, Type? refersTo) => info switch
    {
        NullableTypeInfo optional => Read(optional.ElementType, node, key, refersTo),
        ComplexTypeInfo record => ReadRecord(record, node, key),
        ArrayTypeInfo list => ReadList(list, node, key, refersTo),
        EnumTypeInfo => ReadName(info.Type, node, key),
        SimpleTypeInfo<string> => ReadText(node, key),
        _ when refersTo is not null => ReadReference(refersTo, node, key),
        _ => ReadValue(info.Type, node, key),
    };

    private object? ReadRecord(ComplexTypeInfo info, Node node, string key)
    {
        if (node.Type != JsonTokenType.StartObject)
        {
            return Fail(node, key, "write an object in braces");
        }

        if (info.IsBase)
        {
            var kinds = info.Type.GetCustomAttribute<FamilyAttribute>()!.Discriminator!;
            if (node["discriminator"] is not { } name)
            {
                return Fail(node, Join(key, "discriminator"), $"say which kind this is: {NamesOf(kinds)}");
            }

            if (ReadName(kinds, name, Join(key, "discriminator")) is not { } kind)
            {
                return null;
            }

            // The number behind the kind's name picks the child type, and from here on its fields
            // count instead of the base's.
            info = (ComplexTypeInfo)info.GetType((int)kind);
        }

        var record = info.GetInstance()!;
        var accessor = info.GetAccessor(record)!;
        // A copy, since keys are struck off below and the set itself is kept for the next record
        // of this type.
        var missing = new HashSet<int>(GetRequiredFields(info));
        foreach (var (name, value) in node.Members)
        {
            // It has already chosen the type. In a record that is no child it is looked up like
            // other keys.
            if (name == "discriminator" && info.IsChild)
            {
                continue;
            }

            var path = Join(key, name);
            if (info.GetField(name) is not { } field)
            {
                Fail(value, path, $"there is no such key; these are the ones: {string.Join(", ", info.Fields.Select(other => other.Key))}");
                continue;
            }
            // Struck off before the value is read, so that a key with a bad value isn't reported
            // as missing too.
            missing.Remove(field.Index);
            if (Read(field.Type, value, path, field.RefersTo) is { } content)
            {
                accessor.Set(field.Index, content);
            }
        }
        foreach (var field in info.Fields.Where(field => missing.Contains(field.Index)))
        {
            Fail(node, Join(key, field.Key), "this is missing");
        }

        // Entered even if some of its fields failed, so that checks which run despite mistakes,
        // such as the one for double ids, find its line.
        Places[record] = node.Place;
        return record;
    }

    private Array? ReadList(ArrayTypeInfo info, Node node, string key, Type? refersTo)
    {
        if (node.Type != JsonTokenType.StartArray)
        {
            return (Array?)Fail(node, key, "write a list in square brackets");
        }

        // A failed item only shortens the list; its mistake is already noted. Items share the key
        // of their list, and their own line tells them apart.
        var items = node.Items.Select(item => Read(info.ElementType, item, key, refersTo)).Where(item => item is not null).ToArray();
        // The array has the element type of the field, so copying casts or unboxes each item.
        var array = info.GetArray(items.Length)!;
        ((ICollection)items).CopyTo(array, 0);
        return array;
    }

    /// <summary>
    /// Enum.Parse alone would also take digits such as "3", so the text must first be one of the
    /// names, in the same upper and lower case.
    /// </summary>
    private object? ReadName(Type names, Node node, string key) =>
        node.Type == JsonTokenType.String && Enum.GetNames(names).Contains(node.Text)
            ? Enum.Parse(names, node.Text)
            : Fail(node, key, $"'{node.Text}' is none of {NamesOf(names)}");

    /// <summary>
    /// A plain text serves every language. An object is checked as a whole by the reader of each
    /// language, which repeats its mistakes word for word, and Mistakes keeps only the first.
    /// </summary>
    private object? ReadText(Node node, string key)
    {
        if (node.Type == JsonTokenType.String)
        {
            return Locate(node);
        }

        if (node.Type != JsonTokenType.StartObject || node.Members.Exists(member => member.Value.Type != JsonTokenType.String))
        {
            return Fail(node, key, "write a text, or an object with the text in each language");
        }

        var expected = Languages.Select(code => code.ToString().ToLowerInvariant()).ToList();
        // Both sides are sorted, so authors may write the languages in any order, but one too few
        // or too many fails.
        if (!node.Members.Select(member => member.Key).Order().SequenceEqual(expected.Order()))
        {
            return Fail(node, key, $"write the text once in each of {string.Join(", ", expected)}");
        }

        // Order and repetition don't count: "{0} of {1}" and "{1}: {0}, {0}" both come down to the
        // same two places.
        if (node.Members.Select(member => string.Join(' ', Placeholder().Matches(member.Value.Text).Select(match => match.Value).Distinct().Order())).Distinct().Count() > 1)
        {
            return Fail(node, key, "the languages differ in their places for values, such as {0}");
        }

        if (node.Members.Exists(member => !IsFormat(member.Value.Text)))
        {
            return Fail(node, key, "a brace stands alone; a place for a value is written {0}");
        }

        // Empty in every language is allowed, empty in only some is not.
        if (node.Members.Select(member => member.Value.Text.Length == 0).Distinct().Count() > 1)
        {
            return Fail(node, key, "the text is empty in some of the languages");
        }

        return Locate(node[language.ToString().ToLowerInvariant()]!);
    }

    private string Locate(Node text)
    {
        // The key is the string object itself, not its letters, so equal texts on different lines
        // can each have a place.
        Places[text.Text] = text.Place;
        return text.Text;
    }

    private static bool IsFormat(string text)
    {
        try
        {
            // Used only for its exception: "{0} gold" parses, "{ gold" throws.
            CompositeFormat.Parse(text);
            return true;
        }
        catch (FormatException)
        {
            return false;
        }
    }

    /// <summary>
    /// Anything but a string is read as an id and must be a known row. A string is a row's name and
    /// must belong to exactly one row.
    /// </summary>
    private object? ReadReference(Type table, Node node, string key)
    {
        var name = table.Name.Replace("Master", "");
        if (node.Type != JsonTokenType.String)
        {
            var id = ReadValue(typeof(int), node, key);
            // A null id has its mistake noted by ReadValue already.
            return id is null || references.IsKnown(table, (int)id) ? id : Fail(node, key, $"{name} has no row {id}");
        }
        return references.Find(table, node.Text).ToList() switch
        {
            [var found] => found,
            [] => Fail(node, key, $"{name} has no row called '{node.Text}'"),
            var several => Fail(node, key, $"{name} has several rows called '{node.Text}'; write one of the ids {string.Join(", ", several)}"),
        };
    }

    private object? ReadValue(Type type, Node node, string key)
    {
        try
        {
            // The text of a string node has lost its quotes, and the deserializer needs them back.
            var text = node.Type == JsonTokenType.String ? $"\"{node.Text}\"" : node.Text;
            var value = new JsonDeserializer(Encoding.UTF8.GetBytes(text)).Deserialize(type) ?? Fail(node, key, "leave the key out instead");
            // A number that is too large has lost its upper half.
            return value is int or byte && value.ToString() != text ? Fail(node, key, $"{text} is too large or too small") : value;
        }
        catch (Exception exception) when (exception is JsonDeserializerException or OverflowException)
        {
            return Fail(node, key, $"'{node.Text}' is no {type.Name}");
        }
    }

    /// <summary>The fields without which the game would fail: references, texts and parts that are never null.</summary>
    private static HashSet<int> GetRequiredFields(ComplexTypeInfo info)
    {
        if (!RequiredFields.TryGetValue(info.Type, out var fields))
        {
            // Holds the positions of nullable properties, which are compared with field indexes
            // below, so both must count alike.
            var optional = info.Type.GetProperties(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)
                .Where(property => Nullability.Create(property).WriteState == NullabilityState.Nullable)
                .Select(property => property.GetCustomAttribute<FieldAttribute>()?.Position);
            // An int that refers to a row is required, but an int? isn't, since its raw type
            // differs. Other plain numbers may be left out.
            var required = info.Fields.Where(field => !field.RawType.IsValueType || (field.RawType == typeof(int) && field.RefersTo is not null));
            RequiredFields[info.Type] = fields = [.. required.Select(field => field.Index).Where(index => !optional.Contains(index))];
        }
        return fields;
    }

    /// <summary>
    /// Gives null so that callers can note a mistake and return in one expression.
    /// </summary>
    private object? Fail(Node node, string key, string message)
    {
        mistakes.Add(node.Place, key, message);
        return null;
    }

    /// <summary>
    /// "rewards" and "id" give "rewards.id"; at the top, where the path is empty, the key stands
    /// alone.
    /// </summary>
    private static string Join(string path, string key) => path.Length > 0 ? $"{path}.{key}" : key;

    private static string NamesOf(Type names) => string.Join(", ", Enum.GetNames(names));

    [GeneratedRegex(@"\{\d")]
    private static partial Regex Placeholder();
}

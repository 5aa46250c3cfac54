/*
 * Turns the stored layout of an assembly's records into text and compares it with records.txt.
 * AssertReviewed has Describe list the record types in a fixed order, and each gets a heading and
 * one line per field.
 */
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text;
using GeneratedCommon.Reflection;

/// <summary>Compares how an assembly's records are stored with the reviewed list that lies beside the test.</summary>
/// <remarks>Run the tests with UPDATE_RECORDS=1 to write the list anew. Old files must stay readable: only add fields behind the last one.</remarks>
internal static class RecordFormats
{
    /// <summary>
    /// The compiler fills in the path of the calling source file, so the list is sought beside the
    /// caller and the sources must be there when the test runs.
    /// </summary>
    public static void AssertReviewed(Assembly assembly, [CallerFilePath] string test = "")
    {
        var file = Path.Combine(Path.GetDirectoryName(test)!, "records.txt");
        var formats = Describe(assembly);
        if (Environment.GetEnvironmentVariable("UPDATE_RECORDS") == "1")
        {
            File.WriteAllText(file, formats);
        }

        // After an update this reads back what was just written, so the check passes. A missing
        // file counts as empty.
        var reviewed = File.Exists(file) ? File.ReadAllText(file) : "";
        // The comparison is exact, including order and \n line ends, while Except works on sets:
        // if lines only moved, both lists in the message are empty.
        Assert.True(formats == reviewed, $"""
            Records are stored differently than {file} says. If that is what you want, run the tests with UPDATE_RECORDS=1 and commit the file.
            Only in the code: {string.Join(" | ", formats.Split('\n').Except(reviewed.Split('\n')))}
            Only in the file: {string.Join(" | ", reviewed.Split('\n').Except(formats.Split('\n')))}
            """);
    }

    private static string Describe(Assembly assembly)
    {
        var text = new StringBuilder();
        var records = assembly.GetTypes().Where(type => type.IsAssignableTo(typeof(IRecordAccessor)) && !type.IsInterface);
        // Ordinal order keeps the list the same under every culture.
        foreach (var type in records.OrderBy(type => type.FullName, StringComparer.Ordinal))
        {
            // Every closed form of a generic record is stored alike.
            var closed = type.IsGenericTypeDefinition ? type.MakeGenericType([.. type.GetGenericArguments().Select(_ => typeof(object))]) : type;
            Describe(text, type.FullName!, (ComplexTypeInfo)TypeRepository.Get(closed));
        }

        return text.ToString();
    }

    private static void Describe(StringBuilder text, string name, ComplexTypeInfo info)
    {
        text.Append(name).Append(info switch
        {
            MergedBaseTypeInfo family => $" = {string.Join(" | ", family.Children.Select(child => $"{child.Discriminator} {child.Type.Name}"))}",
            { IsDropped: true } => " (dropped)",
            _ => "",
        }).Append('\n');
        foreach (var field in info.Fields)
        {
            // Gives lines such as "  0 id: Int32".
            text.Append($"  {field.Index} {field.Key}: {NameOf(field.RawType)}{(field.IsArrayRequired ? " (required)" : "")}\n");
        }
    }

    /// <summary>
    /// Peels one layer per call, so int?[] becomes Int32?[]. Nullable marks on reference types do
    /// not exist at run time and so do not show.
    /// </summary>
    private static string NameOf(Type type) =>
        type.IsArray ? NameOf(type.GetElementType()!) + "[]"
        : Nullable.GetUnderlyingType(type) is { } value ? NameOf(value) + "?"
        : type.GetAliasOrigin() is { } origin ? $"{type.Name}({NameOf(origin)})"
        : type.Name;
}

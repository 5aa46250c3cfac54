namespace PvCommon.Generator;

/// <summary>Writes what the fast format repeats for each of the language's own types.</summary>
internal static class FastPrimitivesWriter
{
    private const string Inline = "[global::System.Runtime.CompilerServices.MethodImpl(global::System.Runtime.CompilerServices.MethodImplOptions.AggressiveInlining)]\n";
    private const string Cast = "global::System.Runtime.CompilerServices.Unsafe.As";

    private static readonly string[] Numbers = ["bool", "byte", "sbyte", "ushort", "short", "uint", "int", "ulong", "long", "float", "double"];
    private static readonly string[] Values = [.. Numbers, "global::System.TimeSpan", "global::System.DateTimeOffset"];
    private static readonly string[] All = [.. Values, "string"];
    private static readonly string[] Dispatched = [.. All, .. Values.Select(type => type + "?")];

    /// <summary>Null for any other type.</summary>
    public static string? HookOf(string type) => All.Contains(type) ? "Fast::SerializeExetnsions." + HookName(type) : null;

    public static string Write() => FastWriter.File([FastWriter.InNamespace("GeneratedCommon.Perf.Serialization",
    [
        Source.Block("partial struct Formatter", [.. Numbers.Select(WriteNumber), .. Values.Select(WriteOptional)]),
        Source.Block("ref partial struct Parser", [.. Numbers.Select(ReadNumber), .. Values.Select(ReadOptional)]),
        Source.Block("partial class SerializeExetnsions",
        [
            .. All.SelectMany(type => FastWriter.WriteOperations(type, HookName(type), isValueType: type != "string")),
            Source.Block("private static bool TryWritePrimitive<T>(ref Formatter f, ref T x)",
                [.. Dispatched.Select(type => $"if (typeof(T) == typeof({type})) {{ f.Write({Cast}<T, {type}>(ref x)); return true; }}"), "return false;"]),
            Source.Block("private static bool? TryReadPrimitive<T>(ref Parser p, ref T x)",
                [.. Dispatched.Select(type => $"if (typeof(T) == typeof({type})) return p.Read(out {Cast}<T, {type}>(ref x));"), "return null;"]),
            .. All.Select(type => FastWriter.WriteHook($"readonly struct {HookName(type)}", type, "default", "p.Read(out x)", "f.Write(x)")),
        ]),
    ])]);

    private static string HookName(string type) => "Shapes_" + type.Split('.').Last();

    private static string WriteNumber(string type) =>
        $"{Inline}public void Write({type} x) => MessagePackPacker.Pack(ref _buffer, {(type is "bool" or "ulong" or "float" or "double" ? "x" : "(long)x")});";

    private static string WriteOptional(string type) => $"public void Write({type}? x) {{ if (x.HasValue) Write(x.GetValueOrDefault()); else WriteNull(); }}";

    private static string ReadNumber(string type) =>
        $"{Inline}public bool Read(out {type} x) {{ var number = ReadNumber(); x = number.IsNull ? default : ({type})number; return !number.IsNull; }}";

    private static string ReadOptional(string type) => $"public bool Read(out {type}? x) {{ x = Read(out {type} value) ? value : null; return x.HasValue; }}";
}

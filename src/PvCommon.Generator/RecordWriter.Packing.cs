namespace PvCommon.Generator;

/// <remarks>In the binary format a record writes and reads itself, which is much faster than asking it for one field after another.</remarks>
internal sealed partial class RecordWriter
{
    private string? GetPresence()
    {
        if (IsKind && _ownFields.Length == 0)
        {
            return null;
        }

        var always = _ownFields.Where(own => !own.Model.CanBeEmpty).Aggregate(0UL, (mask, own) => mask | (1UL << own.Index));
        string[] terms =
        [
            .. IsKind ? ["base.GetPresence()"] : Enumerable.Empty<string>(),
            .. always != 0 || !IsKind ? [$"0x{always:x}UL"] : Enumerable.Empty<string>(),
            .. _ownFields.Where(own => own.Model.CanBeEmpty).Select(own => $"({own.Model.Name} is null ? 0 : 1UL << {own.Index})"),
        ];
        return $"public {Modifier}ulong GetPresence() => {string.Join("\n    | ", terms)};";
    }

    private string? Pack() => Chain("Pack(MessagePackSerializer packer)", "Pack(packer)", own => own.Model.CanBeEmpty
        ? $"if ({own.Model.Name} is {{ }} {own.Model.Parameter}) packer.{own.Model.Pack};"
        : $"packer.{own.Model.Pack};");

    private string? Unpack() => Chain("Unpack(MessagePackDeserializer unpacker, ulong presence)", "Unpack(unpacker, presence)", own =>
        $"if ((presence & (1UL << {own.Index})) != 0) {own.Model.Name} = {own.Model.Unpack};");

    /// <summary>A method that treats every field in order; a kind leaves the first ones to its base.</summary>
    private string? Chain(string method, string call, Func<(int Index, FieldModel Model), string> write) => IsKind && _ownFields.Length == 0
        ? null
        : Source.Block($"public {Modifier}void {method}", [.. IsKind ? [$"base.{call};"] : Enumerable.Empty<string>(), .. _ownFields.Select(write)]);
}

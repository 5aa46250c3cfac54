namespace PvCommon.Generator;

/// <summary>Writes the generated half of a record.</summary>
internal sealed partial class RecordWriter
{
    // What comes out for
    //
    //     [Record]
    //     public sealed partial class Cake
    //     {
    //         [Field(0)] public int Slices { get; set; }
    //
    //         [Field(1)] public string? Topping { get; set; }
    //     }
    //
    // is, below some usings:
    //
    //     partial class Cake : IRecordAccessor, IRecordNumberAccessor, IPackable
    //     {
    //         static Cake() => TypeRepository.Register(typeof(Cake), new ComplexTypeInfo(
    //             typeof(Cake),
    //             new RecordFieldInfo[]
    //             {
    //                 new(typeof(int), "slices", 0, isNumber: true),
    //                 new(typeof(string), "topping", 1, isNumber: false),
    //             },
    //             static () => new Cake()));
    //
    //         public Cake()
    //         {
    //         }
    //
    //         public Cake(int slices, string? topping)
    //         {
    //             Slices = slices;
    //             Topping = topping;
    //         }
    //
    //         public object? Get(int index) => index switch
    //         {
    //             0 => Slices,
    //             1 => Topping,
    //             _ => (object?)null,
    //         };
    //
    //         public void Set(int index, object? value)
    //         {
    //             switch (index)
    //             {
    //                 case 0: Slices = (int)value!; break;
    //                 case 1: Topping = (string?)value; break;
    //             }
    //         }
    //
    //         public Number GetNumber(int index) => index switch
    //         {
    //             0 => (Number)Slices,
    //             _ => default,
    //         };
    //
    //         public void SetNumber(int index, Number value)
    //         {
    //             switch (index)
    //             {
    //                 case 0: Slices = (int)value; break;
    //             }
    //         }
    //
    //         public ulong GetPresence() => 0x1UL
    //             | (Topping is null ? 0 : 1UL << 1);
    //
    //         public void Pack(MessagePackSerializer packer)
    //         {
    //             packer.Pack(Slices);
    //             if (Topping is { } topping) packer.Pack(topping);
    //         }
    //
    //         public void Unpack(MessagePackDeserializer unpacker, ulong presence)
    //         {
    //             if ((presence & (1UL << 0)) != 0) Slices = (int)unpacker.UnpackNumber();
    //             if ((presence & (1UL << 1)) != 0) Topping = unpacker.UnpackString();
    //         }
    //     }
    //
    // Members of a family override those of their base, and some records get a key, a wrapped value or a repository as well.

    private readonly RecordModel _record;
    private readonly FieldModel[] _allFields;

    /// <summary>The fields that the type itself gives access to; its base serves the others.</summary>
    private readonly (int Index, FieldModel Model)[] _ownFields;

    private RecordWriter(RecordModel record)
    {
        _record = record;
        _allFields = [.. record.BaseFields, .. record.Fields];
        _ownFields = [.. record.Fields.Select((field, index) => (record.BaseFields.Count + index, field))];
    }

    private IEnumerable<(int Index, FieldModel Model)> OwnNumbers => _ownFields.Where(own => own.Model.IsNumber);

    private bool IsKind => _record.Discriminator is not null;

    /// <summary>Families override each other's members; other records have no heirs.</summary>
    private string Modifier => IsKind ? "override " : _record.IsFamily ? "virtual " : "";

    private string Accessibility => _record.IsFamily ? "protected" : "public";

    public static string Write(RecordModel record)
    {
        var writer = new RecordWriter(record);
        return Source.File(record.Namespace, $"partial {record.Keyword} {record.Type}{writer.Interfaces()}",
        [
            writer.Registration(),
            writer.EmptyConstructor(),
            writer.FullConstructor(),
            writer.Discriminator(),
            writer.Key(),
            writer.Wrapper(),
            writer.Repository(),
            .. record.Fields.Select(field => field.Row),
            writer.New(),
            writer.Get(),
            writer.Set(),
            writer.GetNumber(),
            writer.SetNumber(),
            writer.SetRepository(),
            writer.GetPresence(),
            writer.Pack(),
            writer.Unpack(),
        ]);
    }

    private string Interfaces()
    {
        List<string> interfaces = IsKind ? [] : ["IRecordAccessor", "IRecordNumberAccessor", "IPackable"];
        if (_record.Identity is not null)
        {
            interfaces.Add("IIdentifiable");
        }

        if (_record.WrappedType is not null)
        {
            interfaces.Add($"IWrapper<{_record.WrappedType}>");
        }

        if (_record.Repository is not null && !IsKind)
        {
            interfaces.Add($"IDependent<{_record.Repository}>");
        }

        return interfaces.Count == 0 ? "" : " : " + string.Join(", ", interfaces);
    }

    private string Registration()
    {
        var info = IsKind ? "MergedChildTypeInfo" : _record.IsFamily ? "MergedBaseTypeInfo" : "ComplexTypeInfo";
        var fields = Source.Block("new RecordFieldInfo[]", [.. _allFields.Select(Describe)], ",");
        var rest = _record.IsFamily ? $"[{string.Join(", ", _record.Kinds.Select(kind => $"typeof({kind.Type})"))}]"
            : IsKind ? $"{Factory()},\ndiscriminator: {_record.Discriminator}{(_record.IsDropped ? ",\nisDropped: true" : "")}"
            : Factory();

        var arguments = $"typeof({_record.Type}),\n{fields}\n{rest}";
        return $"static {_record.Name}() => TypeRepository.Register(typeof({_record.Type}), new {info}(\n    {arguments.Replace("\n", "\n    ")}));";
    }

    private static string Describe(FieldModel field, int index) =>
        $"new(typeof({field.RuntimeType}), \"{field.Key}\", {index}, isNumber: {(field.IsNumber ? "true" : "false")}"
        + (field.IsArrayRequired ? ", isArrayRequired: true" : "")
        + (field.RefersTo is null ? "" : $", refersTo: typeof({field.RefersTo})")
        + "),";

    /// <summary>Files leave out what is empty, so a record to be read starts with nothing, whatever the author's constructor sets.</summary>
    private string Factory() =>
        _record.IsStruct ? $"static () => default({_record.Type})"
        : _record.HasOwnEmptyConstructor ? $"static () => new {_record.Type} {{ {string.Join(", ", _allFields.Select(field => $"{field.Name} = default!"))} }}"
        : $"static () => new {_record.Type}()";

    private string? EmptyConstructor() => _record.IsStruct || _record.HasOwnEmptyConstructor
        ? null
        : Source.Block($"{Accessibility} {_record.Name}()", []);

    private string? FullConstructor()
    {
        if (!_record.HasFullConstructor || _allFields.Length == 0)
        {
            return null;
        }

        var parameters = string.Join(", ", _allFields.Select(field => $"{field.Type} {field.Parameter}"));
        var callsBase = _record.BaseHasFullConstructor && _record.BaseFields.Count > 0;
        var toBase = callsBase ? $"\n    : base({string.Join(", ", _record.BaseFields.Select(field => field.Parameter))})" : "";
        return Source.Block(
            $"{Accessibility} {_record.Name}({parameters}){toBase}",
            [.. (callsBase ? _record.Fields : _allFields.AsEnumerable()).Select(field => $"{field.Name} = {field.Parameter};")]);
    }

    private string? Discriminator() => IsKind || _record.IsFamily
        ? $"/// <summary>The record's kind in its family.</summary>\npublic {Modifier}{_record.DiscriminatorType} Discriminator => {_record.DiscriminatorText ?? "default"};"
        : null;

    private string? Key() => _record.Identity is null ? null : $"Identity IIdentifiable.Id => {_record.Identity};";

    private string? Wrapper() => _record.WrappedType is null
        ? null
        : $"{_record.WrappedType} IWrapper<{_record.WrappedType}>.Value => {_record.WrappedProperty};";

    private string? Repository() => _record.Repository is null || IsKind ? null : $"""
        private {_record.Repository}? _repository;

        /// <summary>Where the record looks things up.</summary>
        public {_record.Repository} {_record.RepositoryName} => _repository
            ?? throw new global::System.InvalidOperationException("{_record.Name} has no {_record.RepositoryName}: its owner must call SetRepository first.");
        """;

    private string? New() => _record.IsFamily
        ? "/// <summary>An empty record of this kind, or of the first kind when there is no such number.</summary>\n" + Source.Block(
            $"public static {_record.Type} New({_record.DiscriminatorType} discriminator) => discriminator switch",
            [
                .. _record.Kinds.Skip(1).Select(kind => $"{kind.DiscriminatorText} => new {kind.Type}(),"),
                $"_ => new {_record.Kinds[0].Type}(),",
            ],
            ";")
        : null;

    private string? Get() => Getter("object?", "Get", "(object?)null", _ownFields.Select(field => $"{field.Index} => {field.Model.Name},"));

    private string? Set() => Setter("object?", "Set", _ownFields.Select(field =>
        $"case {field.Index}: {field.Model.Name} = ({field.Model.Type})value{(field.Model.Type.EndsWith("?") ? "" : "!")}; break;"));

    private string? GetNumber() => Getter("Number", "GetNumber", "default", OwnNumbers.Select(field => $"{field.Index} => {field.Model.ToNumber},"));

    private string? SetNumber() => Setter("Number", "SetNumber", OwnNumbers.Select(field =>
        $"case {field.Index}: {field.Model.Name} = {field.Model.FromNumber}value; break;"));

    /// <summary>A kind overrides an accessor only where it adds fields, and leaves the base's fields to the base.</summary>
    private string? Getter(string type, string method, string nothing, IEnumerable<string> arms)
    {
        string[] own = [.. arms];
        return IsKind && own.Length == 0
            ? null
            : Source.Block(
                $"public {Modifier}{type} {method}(int index) => index switch",
                [.. own, IsKind ? $"_ => base.{method}(index)," : $"_ => {nothing},"],
                ";");
    }

    /// <inheritdoc cref="Getter"/>
    private string? Setter(string type, string method, IEnumerable<string> cases)
    {
        string[] own = [.. cases];
        if (IsKind && own.Length == 0)
        {
            return null;
        }

        string[] lines = IsKind ? [.. own, $"default: base.{method}(index, value); break;"] : own;
        return Source.Block(
            $"public {Modifier}void {method}(int index, {type} value)",
            lines.Length == 0 ? [] : [Source.Block("switch (index)", lines)]);
    }

    private string? SetRepository()
    {
        var handOn = _record.Fields.Where(field => field.IsDependent).Select(field => $"DependentExtensions.SetRepository({field.Name}, repository);").ToArray();
        return _record.Repository is null || (IsKind && handOn.Length == 0)
            ? null
            : Source.Block(
                $"public {Modifier}void SetRepository({_record.Repository} repository)",
                [IsKind ? "base.SetRepository(repository);" : "_repository = repository;", .. handOn]);
    }
}

using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp.Syntax;

namespace PvCommon.Generator;

/// <summary>Reads the declaration of one record and finds what is wrong with it.</summary>
internal sealed class RecordReader
{
    private const int MaxFields = 64;

    private readonly INamedTypeSymbol _type;
    private readonly IAssemblySymbol _assembly;
    private readonly List<DiagnosticInfo> _diagnostics = [];
    private ITypeSymbol? _repository;

    private RecordReader(INamedTypeSymbol type, IAssemblySymbol assembly)
    {
        _type = type;
        _assembly = assembly;
    }

    public static Generated<RecordModel> Read(GeneratorAttributeSyntaxContext declaration)
    {
        var reader = new RecordReader((INamedTypeSymbol)declaration.TargetSymbol, declaration.SemanticModel.Compilation.Assembly);
        var model = reader.ReadRecord();
        return new(reader._diagnostics.Count == 0 ? model : null, new(reader._diagnostics));
    }

    private RecordModel ReadRecord()
    {
        if (!_type.IsPartial())
        {
            Report(Diagnostics.NotPartial, _type, _type.Name);
        }

        if (_type.ContainingType is not null)
        {
            Report(Diagnostics.Nested, _type, _type.Name);
        }

        var record = _type.Attribute("Record");
        var kind = _type.Attribute("Kind");
        var familyBase = kind is null && _type.BaseType?.Attribute("Family") is null ? null : _type.BaseType;
        var family = (familyBase ?? _type).Attribute("Family");
        CheckFamily(kind, familyBase, family);
        CheckBases(familyBase);

        var isDependent = StoredTypes.IsDependent(_type);
        _repository = isDependent ? ReadRepository() : null;
        var baseFields = familyBase is null ? [] : StoredProperties(familyBase).Select(ReadField).ToArray();
        var fields = ReadFields(baseFields.Length);
        CheckNames([.. baseFields, .. fields]);
        CheckOwner(fields, isDependent);
        var discriminator = kind?.ConstructorArguments[0].Value as int?;
        var wrapped = ReadProperty(record.Option<string>("Wraps"));

        return new(_type.Namespace(), _type.Name, _type.TypeParameterList(), _type.FileName())
        {
            Keyword = _type.Keyword(),
            IsStruct = _type.IsValueType,
            BaseFields = new(baseFields),
            Fields = new(fields),
            Kinds = familyBase is null && family is not null ? ReadKinds(family) : default,
            Discriminator = discriminator,
            DiscriminatorText = discriminator is { } number ? DiscriminatorText(family, number) : null,
            DiscriminatorType = family.Option<ITypeSymbol>("Discriminator")?.DisplayIn(_type) ?? "int",
            IsDropped = kind.Option<bool>("Dropped"),
            Identity = ReadIdentity(record.Option<string>("Key")),
            WrappedProperty = wrapped?.Name,
            WrappedType = wrapped?.Type.DisplayIn(_type),
            Repository = _repository?.DisplayIn(_type),
            RepositoryName = _repository?.Name,
            HasFullConstructor = HasFullConstructor(_type),
            BaseHasFullConstructor = familyBase is not null && HasFullConstructor(familyBase),
            HasOwnEmptyConstructor = _type.InstanceConstructors.Any(constructor => constructor is { IsImplicitlyDeclared: false, Parameters.Length: 0 }),
        };
    }

    private static bool HasFullConstructor(INamedTypeSymbol type) => type.Attribute("Record").Option("Constructor", true);

    public static IEnumerable<IPropertySymbol> StoredProperties(INamedTypeSymbol type) => type.GetMembers()
        .OfType<IPropertySymbol>()
        .Where(property => property.Attribute("Field") is not null)
        .OrderBy(Position);

    private static int Position(IPropertySymbol property) => property.Attribute("Field")!.ConstructorArguments[0].Value as int? ?? -1;

    private FieldModel[] ReadFields(int position)
    {
        var properties = StoredProperties(_type).ToArray();
        foreach (var property in properties)
        {
            CheckField(property, position++);
        }

        if (position > MaxFields)
        {
            Report(Diagnostics.TooManyFields, _type, _type.Name, position.ToString());
        }

        return [.. properties.Select(ReadField)];
    }

    private void CheckField(IPropertySymbol property, int position)
    {
        if (Position(property) != position)
        {
            Report(Diagnostics.WrongPosition, property, property.Name, Position(property).ToString(), position.ToString());
        }

        if (!StoredTypes.IsSupported(property.Type))
        {
            Report(Diagnostics.UnsupportedType, property, property.Name, property.Type.ToDisplayString());
        }

        if (property.SetMethod is not { IsInitOnly: false })
        {
            Report(Diagnostics.NotSettable, property, property.Name);
        }

        if (property.DeclaringSyntaxReferences.Any(reference => reference.GetSyntax() is PropertyDeclarationSyntax { Initializer: not null }))
        {
            Report(Diagnostics.Initialised, property, property.Name);
        }
    }

    private FieldModel ReadField(IPropertySymbol property)
    {
        var attribute = property.Attribute("Field");
        var isNumber = StoredTypes.IsNumber(property.Type);
        property.Type.WithoutNullable(out var isNullable);
        var canBeEmpty = isNullable || property.Type.IsReferenceType;
        return new(
            property.Name,
            attribute.Option<string>("Name") ?? Names.ToSnakeCase(property.Name),
            property.Type.DisplayIn(_type),
            property.Type.WithNullableAnnotation(NullableAnnotation.NotAnnotated).DisplayIn(_type),
            isNumber ? StoredTypes.ToNumber(property.Type, property.Name) : null,
            isNumber ? StoredTypes.FromNumber(property.Type, _type) : null,
            StoredTypes.Pack(property.Type, canBeEmpty ? Names.ToParameter(property.Name) : property.Name),
            StoredTypes.Unpack(property.Type, _type),
            canBeEmpty,
            attribute.Option<bool>("ArrayRequired"),
            ReferredType(property)?.DisplayIn(_type),
            ReadRow(property),
            StoredTypes.IsDependent(property.Type));
    }

    private static ITypeSymbol? ReferredType(IPropertySymbol property) =>
        property.Attribute("RefersTo")?.ConstructorArguments[0].Value as ITypeSymbol;

    /// <summary>The property that finds the row whose key a field holds, where the repository has such a table.</summary>
    private string? ReadRow(IPropertySymbol property)
    {
        if (ReferredType(property) is not { } record || !RepositoryReader.RecordTypes(_repository).Contains(record, SymbolEqualityComparer.Default))
        {
            return null;
        }

        var type = record.DisplayIn(_type);
        var name = property.Attribute("RefersTo").Option<string>("As");
        var find = $"{_repository!.Name}.Get{RepositoryReader.NameOf(record)}";
        var mark = property.NullableAnnotation == NullableAnnotation.Annotated ? "?" : "";
        return property.Type is IArrayTypeSymbol
            ? $"public global::System.Collections.Generic.IEnumerable<{type}?>{mark} {name ?? record.Name + "s"} => {property.Name}{mark}.Select(id => {find}(id));"
            : $"public {type}? {name ?? record.Name} => {find}({property.Name});";
    }

    private void CheckFamily(AttributeData? kind, INamedTypeSymbol? familyBase, AttributeData? family)
    {
        if (familyBase is null)
        {
            return;
        }

        if (family is null)
        {
            Report(Diagnostics.KindWithoutFamily, _type, _type.Name);
        }
        else if (kind is null || !KindTypes(family).Contains(_type, SymbolEqualityComparer.Default))
        {
            Report(Diagnostics.NotInFamily, _type, _type.Name, familyBase.Name);
        }
    }

    private void CheckBases(INamedTypeSymbol? familyBase)
    {
        foreach (var type in _type.WithBaseTypes().Skip(familyBase is null ? 1 : 2))
        {
            if (StoredProperties(type).FirstOrDefault() is { } field)
            {
                Report(Diagnostics.InheritedField, _type, _type.Name, field.Name, type.Name);
            }
        }
    }

    private void CheckNames(FieldModel[] fields)
    {
        foreach (var twins in fields.GroupBy(field => field.Key).Where(twins => twins.Count() > 1))
        {
            Report(Diagnostics.RepeatedName, _type, twins.First().Name, twins.Last().Name, twins.Key);
        }
    }

    public static IEnumerable<ITypeSymbol> KindTypes(AttributeData family) =>
        family.ConstructorArguments.SelectMany(argument => argument.Values).Select(kind => kind.Value).OfType<ITypeSymbol>();

    private EquatableArray<KindModel> ReadKinds(AttributeData family)
    {
        var kinds = new List<KindModel>();
        foreach (var type in KindTypes(family))
        {
            // A kind without a number is reported where it is declared.
            if (type.Attribute("Kind")?.ConstructorArguments[0].Value is not int discriminator)
            {
                continue;
            }

            var kind = new KindModel(type.DisplayIn(_type), discriminator, DiscriminatorText(family, discriminator));
            if (kinds.Find(other => other.Discriminator == discriminator) is { } twin)
            {
                Report(Diagnostics.RepeatedDiscriminator, type, twin.Type, kind.Type, discriminator.ToString());
            }

            kinds.Add(kind);
        }

        return new(kinds);
    }

    private string DiscriminatorText(AttributeData? family, int discriminator)
    {
        if (family.Option<ITypeSymbol>("Discriminator") is not { } enumeration)
        {
            return discriminator.ToString();
        }

        var name = enumeration.GetMembers().OfType<IFieldSymbol>().FirstOrDefault(member => Equals(member.ConstantValue, discriminator))?.Name;
        return name is null ? $"({enumeration.DisplayIn(_type)}){discriminator}" : $"{enumeration.DisplayIn(_type)}.{name}";
    }

    private void CheckOwner(FieldModel[] fields, bool isDependent)
    {
        if (!isDependent && Array.Find(fields, field => field.IsDependent) is { } dependent)
        {
            Report(Diagnostics.OwnerNotDependent, _type, _type.Name, dependent.Name);
        }
    }

    private ITypeSymbol? ReadRepository()
    {
        var repository = _assembly.Attribute("RecordRepository")?.ConstructorArguments[0].Value as ITypeSymbol;
        if (repository is null)
        {
            Report(Diagnostics.NoRepository, _type, _type.Name);
        }

        return repository;
    }

    private string? ReadIdentity(string? name)
    {
        if (ReadProperty(name) is not { } property)
        {
            return null;
        }

        var identity = StoredTypes.ToIdentity(property.Type, property.Name);
        if (identity is null)
        {
            Report(Diagnostics.UnsupportedKey, _type, property.Name, _type.Name);
        }

        return identity;
    }

    private IPropertySymbol? ReadProperty(string? name)
    {
        if (name is null)
        {
            return null;
        }

        var property = _type.WithBaseTypes().SelectMany(type => type.GetMembers(name)).OfType<IPropertySymbol>().FirstOrDefault();
        if (property is null)
        {
            Report(Diagnostics.UnknownProperty, _type, _type.Name, name);
        }

        return property;
    }

    private void Report(DiagnosticDescriptor descriptor, ISymbol symbol, params string[] arguments) =>
        _diagnostics.Add(DiagnosticInfo.Create(descriptor, symbol, arguments));
}
